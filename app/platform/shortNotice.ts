import { Platform, ToastAndroid } from 'react-native'

import { alert } from './alert'

export const shortNotice = {
  /** A text that goes by itself, or an alert where the system has no such thing. */
  show: (text: string) => {
    if (Platform.OS === 'android') ToastAndroid.show(text, ToastAndroid.SHORT)
    else alert(text)
  },
}
