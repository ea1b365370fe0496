export const NotificationTypes = {
  SHOW_NOTIFICATION: 'error/SHOW_NOTIFICATION',
  HIDE_NOTIFICATION: 'error/HIDE_NOTIFICATION',
} as const
