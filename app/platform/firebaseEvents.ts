import {
  getAnalytics,
  logEvent,
  setAnalyticsCollectionEnabled,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics'
import { getUtils } from '@react-native-firebase/app'

import { quietly } from './quietly'

export const firebaseEvents = {
  logEvent: (name: string, params: Record<string, unknown>) =>
    quietly(() => logEvent(getAnalytics(), name, params)),
  setUserProperties: (properties: Record<string, string>) =>
    quietly(() => setUserProperties(getAnalytics(), properties)),
  setUserId: (id: string) => quietly(() => setUserId(getAnalytics(), id)),
  screenView: (screen: { screen_class: string; screen_name: string }) =>
    quietly(() => logEvent(getAnalytics(), 'screen_view', screen)),
  setCollection: (isOn: boolean) =>
    quietly(() => setAnalyticsCollectionEnabled(getAnalytics(), isOn)),
  /** Whether the app runs on a device that Google's testing service operates. */
  isTestLab: async () => {
    try {
      return getUtils().isRunningInTestLab
    } catch {
      return false
    }
  },
}
