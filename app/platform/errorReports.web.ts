import { logCalls } from '@/platform/deviceLog.web'

import type { errorReports as native } from './errorReports'

export const errorReports: typeof native = logCalls('errorReports', {
  init: () => {},
  capture: () => {},
  setUser: () => {},
  breadcrumb: () => {},
})
