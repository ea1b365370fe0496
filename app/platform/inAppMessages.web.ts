import { logCalls } from '@/platform/deviceLog.web'

import type { inAppMessages as native } from './inAppMessages'

export const inAppMessages: typeof native = logCalls('inAppMessages', { suppress: () => {} })
