import { Platform } from 'react-native'

import { attribution } from '@/platform/attribution'
import { device } from '@/platform/device'
import { engagement } from '@/platform/engagement'
import { errorReports } from '@/platform/errorReports'
import { firebaseEvents } from '@/platform/firebaseEvents'
import { quietly } from '@/platform/quietly'
import { socialEvents } from '@/platform/socialEvents'
import { AppConstants, EnvConfig } from '@/services/config'

export type Properties = Record<string, string | number | boolean | string[] | null | undefined>

const platform = {
  platform: 'mobile',
  mobile_platform: Platform.OS,
  app_version: AppConstants.APP_VERSION,
  device_id: device.modelId,
  os_version: device.osVersion,
}

const withPlatform = (properties?: Properties) => ({ ...properties, ...platform })

/** A service that is off, slow or broken must not change what the caller does next. */
const silent =
  <Args extends unknown[]>(send: (...args: Args) => unknown) =>
  (...args: Args) =>
    quietly(() => send(...args))

export const firebaseAnalytics = {
  logEvent: silent((name: string, properties?: Properties) =>
    firebaseEvents.logEvent(name, withPlatform(properties)),
  ),
  setUserProperties: silent((properties: Properties) =>
    firebaseEvents.setUserProperties(asTexts(withPlatform(properties))),
  ),
  setUserId: silent((id: string) => firebaseEvents.setUserId(id)),
  tagScreenName: silent((name: string) =>
    firebaseEvents.screenView({ screen_class: name, screen_name: name }),
  ),
}

export const cleverTapAnalytics = {
  logEvent: silent((name: string, properties?: Properties) =>
    engagement.recordEvent(name, withPlatform(properties)),
  ),
  setUserProperties: silent((properties: Properties) => {
    const profile: Properties = {}
    for (const [name, value] of Object.entries(properties)) {
      if (Array.isArray(value)) engagement.setMultiValue(name, value)
      else profile[name] = value
    }
    engagement.setProfile(profile)
  }),
  /** Makes this the current user. */
  setUserId: silent((profile: { Identity: string; Email: string }) => engagement.login(profile)),
}

export const facebookAnalytics = {
  init: silent(() => {
    socialEvents.init()
    socialEvents.setAutoLog(true)
    socialEvents.setAppId(EnvConfig.FACEBOOK_APPLICATION_ID)
  }),
  logEvent: silent((name: string, properties?: Properties) =>
    socialEvents.logEvent(name, withPlatform(properties)),
  ),
  setUserId: silent((id: string) => socialEvents.setUserId(id)),
}

export const appsFlyerAnalytics = {
  logEvent: silent((name: string, properties: Properties = {}) =>
    attribution.logEvent(name, properties),
  ),
  setUserId: silent((id: string) => attribution.setUserId(id)),
}

export const sentryAnalytics = {
  setUser: silent((user: { id: string; email: string }) => errorReports.setUser(user)),
  tagScreenName: silent((name: string) =>
    errorReports.breadcrumb({ category: 'screen name', message: name, level: 'info' }),
  ),
}

/** A property without a value is left out: the service would refuse them all. */
function asTexts(properties: Properties): Record<string, string> {
  const known = Object.entries(properties).filter(([, value]) => value !== undefined)
  return Object.fromEntries(known.map(([name, value]) => [name, JSON.stringify(value)]))
}
