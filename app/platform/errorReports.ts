import * as Sentry from '@sentry/react-native'

import { quietly } from './quietly'

type Options = {
  dsn: string
  environment: 'QA' | 'production'
  debug: boolean
  /** Whether to count how many starts of the app end well. */
  sessions: boolean
  inDevelopment: boolean
  beforeSend: (event: Sentry.ErrorEvent) => Sentry.ErrorEvent | null
}

let isOn = false

export const errorReports = {
  init: ({ sessions, inDevelopment, ...options }: Options) => {
    isOn = Boolean(options.dsn) && (inDevelopment || !__DEV__)
    if (isOn) quietly(() => Sentry.init({ ...options, enableAutoSessionTracking: sessions }))
  },
  capture: (error: unknown) => {
    if (isOn) quietly(() => Sentry.captureException(error))
  },
  setUser: (user: { id: string; email: string }) => {
    if (isOn) quietly(() => Sentry.setUser(user))
  },
  breadcrumb: (breadcrumb: { category: string; message: string; level: 'info' }) => {
    if (isOn) quietly(() => Sentry.addBreadcrumb(breadcrumb))
  },
}
