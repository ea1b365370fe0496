import type { AppThunk } from '@/store/types'

import { NotificationTypes } from './types'

export type NotificationKind = 'error' | 'success'

/** Shows a toast in place of the one that is up. */
export const showNotification = (
  alertTitle: string,
  message: string,
  notifType: NotificationKind,
) => ({ type: NotificationTypes.SHOW_NOTIFICATION, alertTitle, message, notifType })

export const hideNotification = () => ({ type: NotificationTypes.HIDE_NOTIFICATION })

export const showNotificationDispatcher =
  (...notification: Parameters<typeof showNotification>): AppThunk =>
  (dispatch) => {
    dispatch(showNotification(...notification))
  }

export const hideNotificationDispatcher = (): AppThunk => (dispatch) => {
  dispatch(hideNotification())
}
