import { logCalls } from '@/platform/deviceLog.web'

import type { firebaseEvents as native } from './firebaseEvents'

export const firebaseEvents: typeof native = logCalls('firebaseEvents', {
  logEvent: () => {},
  setUserProperties: () => {},
  setUserId: () => {},
  screenView: () => {},
  setCollection: () => {},
  isTestLab: async () => false,
})
