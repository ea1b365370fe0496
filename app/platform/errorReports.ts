import {
  addBreadcrumb,
  captureException,
  type ErrorEvent,
  init,
  setUser,
} from '@sentry/react-native'

import { quietly } from './quietly'
import { cleanBreadcrumb, cleanReport } from './reportPrivacy'

type Options = {
  dsn: string
  environment: 'QA' | 'production'
  debug: boolean
  /** Whether to count how many starts of the app end well. */
  sessions: boolean
  inDevelopment: boolean
  beforeSend: (event: ErrorEvent) => ErrorEvent | null
}

let isOn = false

export const errorReports = {
  init: ({ sessions, inDevelopment, beforeSend, ...options }: Options) => {
    isOn = Boolean(options.dsn) && (inDevelopment || !__DEV__)
    if (!isOn) return
    const settings = {
      ...options,
      enableAutoSessionTracking: sessions,
      beforeBreadcrumb: cleanBreadcrumb,
      beforeSend: (event: ErrorEvent) => {
        const report = beforeSend(event)
        return report && cleanReport(report)
      },
      // The requests that iOS notes by itself would reach its crash reports with whole addresses.
      enableNetworkBreadcrumbs: false,
    }
    quietly(() => init(settings))
  },
  capture: (error: unknown) => {
    if (isOn) quietly(() => captureException(error))
  },
  setUser: (user: { id: string; email: string }) => {
    if (isOn) quietly(() => setUser(user))
  },
  breadcrumb: (breadcrumb: { category: string; message: string; level: 'info' }) => {
    if (isOn) quietly(() => addBreadcrumb(breadcrumb))
  },
}
