import {
  AuthorizationStatus,
  getMessaging,
  getToken,
  onMessage,
  requestPermission,
} from '@react-native-firebase/messaging'

type Permission = 'authorized' | 'provisional' | 'not-determined' | 'denied'

export const pushMessages = {
  /** For iOS; Android asks for its own permission. */
  requestPermission: async (): Promise<Permission> => {
    try {
      const status = await requestPermission(getMessaging())
      if (status === AuthorizationStatus.NOT_DETERMINED) return 'not-determined'
      if (status === AuthorizationStatus.DENIED) return 'denied'
      return status === AuthorizationStatus.AUTHORIZED ? 'authorized' : 'provisional'
    } catch {
      return 'denied'
    }
  },
  /** Rejects when the device or the build has no push messages. */
  getToken: async () => getToken(getMessaging()),
  onForeground: (listener: (message: { title?: string; body?: string }) => void) => {
    try {
      return onMessage(getMessaging(), ({ notification }) => listener({ ...notification }))
    } catch {
      return () => {}
    }
  },
}
