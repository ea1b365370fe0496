import { useEffect, useEffectEvent } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

import { pushMessages } from '@/platform/pushMessages'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { showNotificationDispatcher } from '@/store/notification/actions'

import { Toast, useCloseToast } from './Toast'

/** Shows toasts, each for three seconds. */
export function Notification() {
  const { showNotif, message } = useAppSelector((state) => state.notification)
  const dispatch = useAppDispatch()

  const closeLater = useEffectEvent(useCloseToast())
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

  return <Toast />
}
