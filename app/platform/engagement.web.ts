import { logCalls } from '@/platform/deviceLog.web'

import type { engagement as native } from './engagement'

export const engagement: typeof native = logCalls('engagement', {
  recordEvent: () => {},
  setProfile: () => {},
  setMultiValue: () => {},
  login: () => {},
  createChannel: () => {},
})
