import { logCalls } from '@/platform/deviceLog.web'
import { pageEvents } from '@/platform/pageEvents.web'

import type { pushMessages as native } from './pushMessages'

export const pushMessages: typeof native = logCalls('pushMessages', {
  requestPermission: async () => 'authorized',
  getToken: async () => 'browser',
  onForeground: (listener) => pageEvents.on('app-push', listener),
})
