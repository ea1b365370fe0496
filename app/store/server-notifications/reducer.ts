import type { ServerNotification } from '@/api/types/content'
import type { MetaPage } from '@/api/types/pages'
import type { RequestStatus } from '@/services/helpers/requests'
import { addPage } from '@/store/pages'
import { progressOf, sliceReducer } from '@/store/slice-reducer'

import { ServerNotificationsTypes } from './types'

type ServerNotificationsState = {
  requestStatus: RequestStatus
  userNotifications: MetaPage<ServerNotification>
}

export const initialState: ServerNotificationsState = {
  requestStatus: 'idle',
  userNotifications: { data: [], meta: { total: 0, offset: 0, limit: 0 } },
}

export const serverNotificationsReducer = sliceReducer<ServerNotificationsState>(
  initialState,
  {
    [ServerNotificationsTypes.FETCH_USER_NOTIFICATIONS_SUCCESS]: (
      { userNotifications: loaded },
      { userNotifications: page }: { userNotifications: MetaPage<ServerNotification> },
    ) => ({
      userNotifications: {
        data: addPage(loaded.data, { items: page.data, meta: page.meta }),
        meta: page.meta,
      },
    }),
    [ServerNotificationsTypes.READ_USER_NOTIFICATIONS_SUCCESS]: (
      { userNotifications },
      { id }: Pick<ServerNotification, 'id'>,
    ) => ({
      userNotifications: {
        ...userNotifications,
        data: userNotifications.data.map((notification) =>
          notification.id === id ? { ...notification, status: 'read' } : notification,
        ),
      },
    }),
  },
  progressOf(ServerNotificationsTypes, {
    except: [
      'READ_USER_NOTIFICATIONS_REQUEST',
      'READ_USER_NOTIFICATIONS_SUCCESS',
      'READ_USER_NOTIFICATIONS_ERROR',
    ],
  }),
)
