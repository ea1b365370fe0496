import Constants from 'expo-constants'
import { AppEventsLogger, Settings } from 'react-native-fbsdk-next'

import { quietly } from './quietly'

/** Without its id in the build the SDK throws on Android as soon as it is loaded. */
const isOn = Boolean(Constants.expoConfig?.extra?.FACEBOOK_APPLICATION_ID)

const call = (send: () => unknown) => {
  if (isOn) quietly(send)
}

export const socialEvents = {
  init: () => call(() => Settings.initializeSDK()),
  setAutoLog: (isLogging: boolean) => call(() => Settings.setAutoLogAppEventsEnabled(isLogging)),
  setAppId: (id: string) => call(() => Settings.setAppID(id)),
  setAdvertiserTracking: (isTracking: boolean) =>
    call(() => Settings.setAdvertiserTrackingEnabled(isTracking)),
  logEvent: (name: string, params: Record<string, unknown>) =>
    call(() => AppEventsLogger.logEvent(name, asTextsAndNumbers(params))),
  setUserId: (id: string) => call(() => AppEventsLogger.setUserID(id)),
}

/** The SDK drops events that hold anything else. */
function asTextsAndNumbers(params: Record<string, unknown>) {
  return Object.fromEntries(
    Object.entries(params).map(([name, value]) => [
      name,
      typeof value === 'number' ? value : String(value),
    ]),
  )
}
