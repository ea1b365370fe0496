import {
  getTrackingPermissionsAsync,
  isAvailable,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency'

import { quietly } from './quietly'

type Status = 'authorized' | 'unavailable' | 'not-determined' | 'denied'

const statuses = {
  granted: 'authorized',
  undetermined: 'not-determined',
  denied: 'denied',
} as const

/** The user's answer to whether the app may be recognised in other companies' apps. */
export const tracking = {
  status: async (): Promise<Status> => {
    try {
      return isAvailable() ? statuses[(await getTrackingPermissionsAsync()).status] : 'unavailable'
    } catch {
      return 'denied'
    }
  },
  request: () => quietly(requestTrackingPermissionsAsync),
}
