import { sliceReducer } from '@/store/slice-reducer'

import type { NotificationKind, showNotification } from './actions'
import { NotificationTypes } from './types'

type NotificationState = {
  message: string
  notifType: NotificationKind | ''
  showNotif: boolean
  title: string
}

export const initialState: NotificationState = {
  message: '',
  notifType: '',
  showNotif: false,
  title: '',
}

export const notificationReducer = sliceReducer(initialState, {
  [NotificationTypes.SHOW_NOTIFICATION]: (
    _,
    { alertTitle, message, notifType }: ReturnType<typeof showNotification>,
  ) => ({ title: alertTitle, message, notifType, showNotif: true }),
  // The kind stays, so that a toast keeps its look while it leaves.
  [NotificationTypes.HIDE_NOTIFICATION]: () => ({ showNotif: false, title: '', message: '' }),
})
