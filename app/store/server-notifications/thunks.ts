import { fetchUserNotification } from '@/api/older/notifications'
import { apiClient } from '@/services/http'
import { requestsOf } from '@/store/requests'

import { fetchUserNotificationsActionsSuccess, readUserNotificationsActionSuccess } from './actions'
import { ServerNotificationsTypes } from './types'

const request = requestsOf(ServerNotificationsTypes)

export const fetchUserNotificationsDispatcher = (offset: number) =>
  request('FETCH_USER_NOTIFICATIONS', {
    send: () => fetchUserNotification(offset),
    onSuccess: (page, dispatch) => {
      dispatch(fetchUserNotificationsActionsSuccess(page))
      return { data: page }
    },
  })

export const readUserNotificationsDispatcher = (id: number) =>
  request('READ_USER_NOTIFICATIONS', {
    send: () => apiClient.put('/notifications', { ids: String(id) }),
    onSuccess: (_, dispatch) => {
      dispatch(readUserNotificationsActionSuccess(id))
      void dispatch(fetchUserNotificationsDispatcher(0))
    },
  })
