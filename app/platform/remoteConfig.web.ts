import { logCalls } from '@/platform/deviceLog.web'

import type { remoteConfig as native } from './remoteConfig'

export const remoteConfig: typeof native = logCalls('remoteConfig', {
  setDefaults: () => {},
  fetchAndActivate: () => {},
})
