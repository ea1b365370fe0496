import { logCalls } from '@/platform/deviceLog.web'
import { pageEvents } from '@/platform/pageEvents.web'

import type { attribution as native } from './attribution'

export const attribution: typeof native = logCalls(
  'attribution',
  {
    setDomains: () => {},
    onDeepLink: (listener) => pageEvents.on('app-attribution', listener),
    start: () => {},
    getId: async () => 'browser',
    logEvent: () => {},
    setUserId: () => {},
  },
  ['start'],
)
