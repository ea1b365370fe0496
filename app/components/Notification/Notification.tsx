import { useEffect, useEffectEvent } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

import { pushMessages } from '@/platform/pushMessages'
import { clearErrorDispatcher } from '@/store/error/actions'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import {
  hideNotificationDispatcher,
  showNotificationDispatcher,
} from '@/store/notification/actions'

import { ErrorNotification } from './ErrorNotification'
import { TopNotification } from './TopNotification'

/** Shows the toast that the store holds, for three seconds. */
export function Notification() {
  const { showNotif, title, message, notifType } = useAppSelector((state) => state.notification)
  const dispatch = useAppDispatch()

  const close = () => {
    dispatch(clearErrorDispatcher())
    dispatch(hideNotificationDispatcher())
  }

  const closeLater = useEffectEvent(close)
  useEffect(() => {
    if (!showNotif) return
    const timer = setTimeout(() => closeLater(), 3000)
    return () => clearTimeout(timer)
  }, [showNotif])

  useEffect(
    () =>
      pushMessages.onForeground((push) => {
        if (push.title && push.body) {
          dispatch(showNotificationDispatcher(push.title, push.body, 'success'))
        }
      }),
    [dispatch],
  )

  useEffect(() => {
    // Elsewhere the toast's role announces it.
    if (showNotif && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(message)
  }, [showNotif, message])

  if (!showNotif) return null
  return notifType === 'error' ? (
    <ErrorNotification message={message} onPress={close} />
  ) : (
    <TopNotification title={title} message={message} onSwipeAway={close} />
  )
}
