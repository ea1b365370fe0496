import { logCalls } from '@/platform/deviceLog.web'

import type { tracking as native } from './tracking'

export const tracking: typeof native = logCalls('tracking', {
  status: async () => 'unavailable',
  request: () => {},
})
