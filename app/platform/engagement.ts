import {
  createNotificationChannel,
  onUserLogin,
  profileSet,
  profileSetMultiValuesForKey,
  recordEvent,
} from 'clevertap-react-native'

import { quietly } from './quietly'

type Properties = Record<string, unknown>

type Channel = { id: string; name: string; description: string; importance: number; badge: boolean }

export const engagement = {
  recordEvent: (name: string, properties: Properties) =>
    quietly(() => recordEvent(name, properties)),
  setProfile: (profile: Properties) => quietly(() => profileSet(profile)),
  setMultiValue: (key: string, values: string[]) =>
    quietly(() => profileSetMultiValuesForKey(values, key)),
  login: (profile: { Identity: string; Email: string }) => quietly(() => onUserLogin(profile)),
  /** A channel under which Android lists the app's messages in its settings. */
  createChannel: ({ id, name, description, importance, badge }: Channel) =>
    quietly(() => createNotificationChannel(id, name, description, importance, badge)),
}
