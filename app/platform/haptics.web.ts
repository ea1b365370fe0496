import { logCalls } from '@/platform/deviceLog.web'

import type { haptics as native } from './haptics'

export const haptics: typeof native = logCalls('haptics', { trigger: () => {} })
