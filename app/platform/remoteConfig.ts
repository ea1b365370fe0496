import { fetchAndActivate, getRemoteConfig } from '@react-native-firebase/remote-config'

import { quietly } from './quietly'

export const remoteConfig = {
  setDefaults: (defaults: Record<string, string | number | boolean>) =>
    quietly(() => {
      getRemoteConfig().defaultConfig = defaults
    }),
  fetchAndActivate: () => quietly(() => fetchAndActivate(getRemoteConfig())),
}
