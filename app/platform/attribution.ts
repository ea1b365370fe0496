import appsFlyer from 'react-native-appsflyer'

import { quietly } from './quietly'

type DeepLink = { deepLinkStatus: string; data?: { deep_link_value?: string } }

type Options = {
  devKey: string
  appId: string
  debug: boolean
  conversionListener: boolean
  deepLinkListener: boolean
  /** How long iOS users may think about being tracked before the first report leaves without it. */
  trackingWaitSeconds: number
}

const ID_WAIT = 1500

let isOn = false
let id: Promise<string> | undefined
let idDeadline: Promise<never> | undefined

export const attribution = {
  /** Hosts of the campaign links that lead into the app. */
  setDomains: (hosts: string[]) =>
    quietly(() => appsFlyer.setOneLinkCustomDomains(hosts, ignore, ignore)),
  onDeepLink: (listener: (link: DeepLink) => void) => {
    try {
      return appsFlyer.onDeepLink(listener)
    } catch {
      return ignore
    }
  },
  start: (options: Options) => {
    isOn = Boolean(options.devKey)
    if (!isOn) return
    quietly(() =>
      appsFlyer.initSdk({
        devKey: options.devKey,
        appId: options.appId,
        isDebug: options.debug,
        onInstallConversionDataListener: options.conversionListener,
        onDeepLinkListener: options.deepLinkListener,
        timeToWaitForATTUserAuthorization: options.trackingWaitSeconds,
      }),
    )
  },
  /**
   * Rejects when the service is off, fails or keeps silent. Requests wait for it, so silence is
   * waited for only once per start; an answer that comes later still counts.
   */
  getId: async () => {
    if (!isOn) throw new Error('Attribution is off')
    id ??= askForId().catch((error: unknown) => {
      id = undefined
      throw error
    })
    idDeadline ??= failAfter(ID_WAIT)
    return Promise.race([id, idDeadline])
  },
  logEvent: (name: string, values: Record<string, unknown>) => {
    if (isOn) quietly(() => appsFlyer.logEvent(name, values))
  },
  setUserId: (userId: string) => {
    if (isOn) quietly(() => appsFlyer.setCustomerUserId(userId))
  },
}

function ignore() {}

function askForId() {
  return new Promise<string>((resolve, reject) => {
    appsFlyer.getAppsFlyerUID((error, uid) => {
      if (uid) resolve(uid)
      else reject(error ?? new Error('Attribution has no id'))
    })
  })
}

function failAfter(milliseconds: number) {
  return new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('Attribution does not answer')), milliseconds)
  })
}
