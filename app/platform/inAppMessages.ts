import {
  getInAppMessaging,
  setMessagesDisplaySuppressed,
} from '@react-native-firebase/in-app-messaging'

import { quietly } from './quietly'

export const inAppMessages = {
  suppress: (isOn: boolean) =>
    quietly(() => setMessagesDisplaySuppressed(getInAppMessaging(), isOn)),
}
