import type { ServerNotification } from '@/api/types/content'
import type { MetaPage } from '@/api/types/pages'

import { ServerNotificationsTypes } from './types'

export const fetchUserNotificationsActionsSuccess = (
  userNotifications: MetaPage<ServerNotification>,
) => ({ type: ServerNotificationsTypes.FETCH_USER_NOTIFICATIONS_SUCCESS, userNotifications })

export const readUserNotificationsActionSuccess = (id: number) => ({
  type: ServerNotificationsTypes.READ_USER_NOTIFICATIONS_SUCCESS,
  id,
})
