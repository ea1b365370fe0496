import { logCalls } from '@/platform/deviceLog.web'

import type { crashReports as native } from './crashReports'

export const crashReports: typeof native = logCalls('crashReports', { record: () => {} })
