import { useEffect, useEffectEvent } from 'react'
import { AccessibilityInfo } from 'react-native'

import { pushMessages } from '@/platform/pushMessages'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { showNotificationDispatcher } from '@/store/notification/actions'
import { selectUserToken } from '@/store/user/selectors'

import { Toast, useCloseToast } from './Toast'

/** Shows toasts, each for three seconds. */
export function Notification() {
  const notification = useAppSelector((state) => state.notification)
  const isSignedIn = Boolean(useAppSelector(selectUserToken))
  const dispatch = useAppDispatch()

  const closeLater = useEffectEvent(useCloseToast())
  useEffect(() => {
    if (!notification.showNotif) return
    const timer = setTimeout(() => closeLater(), 3000)
    return () => clearTimeout(timer)
    // Another record for each message, even one with the same words.
  }, [notification])

  useEffect(() => {
    // What happens in an account is for its owner alone.
    if (!isSignedIn) return
    return pushMessages.onForeground((push) => {
      if (push.title && push.body) {
        dispatch(showNotificationDispatcher(push.title, push.body, 'success'))
      }
    })
  }, [dispatch, isSignedIn])

  // What the toast shows. Only browsers read it out because of its role.
  const { showNotif, title, message, notifType } = notification
  const words = notifType === 'error' ? message : `${title}. ${message}`
  useEffect(() => {
    if (showNotif) AccessibilityInfo.announceForAccessibility(words)
  }, [showNotif, words])

  return <Toast />
}
