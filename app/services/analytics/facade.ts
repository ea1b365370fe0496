import { quietly } from '@/platform/quietly'
import { socialEvents } from '@/platform/socialEvents'
import { tracking } from '@/platform/tracking'

import {
  appsFlyerAnalytics,
  cleverTapAnalytics,
  facebookAnalytics,
  firebaseAnalytics,
  type Properties,
  sentryAnalytics,
} from './adapters'

export function logEvent(name: string, properties?: Properties) {
  firebaseAnalytics.logEvent(name, properties)
  cleverTapAnalytics.logEvent(name, properties)
}

export function setUserProperties(properties: Properties) {
  cleverTapAnalytics.setUserProperties(properties)
  firebaseAnalytics.setUserProperties(properties)
}

export function tagScreenName(name: string) {
  firebaseAnalytics.tagScreenName(name)
  sentryAnalytics.tagScreenName(name)
}

/** Tells every service who has just signed in. */
export function handleAnalyticsAuthentication(id: string | undefined, email: string) {
  if (!id) return
  firebaseAnalytics.setUserId(id)
  facebookAnalytics.setUserId(id)
  appsFlyerAnalytics.setUserId(id)
  cleverTapAnalytics.setUserId({ Identity: id, Email: email })
  sentryAnalytics.setUser({ id, email })
}

/** Asks the user only once; their answer counts from the next call on. */
export function requestTrackingTransparency() {
  quietly(async () => {
    const status = await tracking.status()
    if (status === 'not-determined') tracking.request()
    if (status !== 'authorized' && status !== 'unavailable') return

    socialEvents.setAdvertiserTracking(true)
    setUserProperties({ allow_att_tracking: true })
  })
}
