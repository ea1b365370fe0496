import { clearErrorDispatcher } from '@/store/error/actions'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { hideNotificationDispatcher } from '@/store/notification/actions'

import { ErrorNotification } from './ErrorNotification'
import { TopNotification } from './TopNotification'

/** The toast that the store holds. */
export function Toast() {
  const { showNotif, title, message, notifType } = useAppSelector((state) => state.notification)
  const close = useCloseToast()

  if (!showNotif) return null
  return notifType === 'error' ? (
    <ErrorNotification message={message} onPress={close} />
  ) : (
    <TopNotification title={title} message={message} onSwipeAway={close} />
  )
}

export function useCloseToast() {
  const dispatch = useAppDispatch()

  return () => {
    dispatch(clearErrorDispatcher())
    dispatch(hideNotificationDispatcher())
  }
}
