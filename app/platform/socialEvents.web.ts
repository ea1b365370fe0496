import { logCalls } from '@/platform/deviceLog.web'

import type { socialEvents as native } from './socialEvents'

export const socialEvents: typeof native = logCalls('socialEvents', {
  init: () => {},
  setAutoLog: () => {},
  setAppId: () => {},
  setAdvertiserTracking: () => {},
  logEvent: () => {},
  setUserId: () => {},
})
