import { useEffect } from 'react'
import { Platform } from 'react-native'

import { chat } from '@/platform/chat'
import { errorReports } from '@/platform/errorReports'
import { permissions } from '@/platform/permissions'
import { pushMessages } from '@/platform/pushMessages'
import { requestTrackingTransparency } from '@/services/analytics'
import { addDevice } from '@/store/user/thunks'

/** Once after each sign-in: asks for what the phone wants to be asked, and signs up for push messages. */
export function useDeviceRegistration() {
  useEffect(() => {
    requestTrackingTransparency()
    addDeviceForNotification().catch(errorReports.capture)
  }, [])
}

async function addDeviceForNotification() {
  const isAllowed =
    Platform.OS === 'android'
      ? await permissions.requestNotifications()
      : (await pushMessages.requestPermission()) !== 'denied'
  if (!isAllowed) return

  const token = await pushMessages.getToken()
  await addDevice({ token })
  chat.setPushToken(token)
}
