import { createMMKV } from 'react-native-mmkv'

import { quietly } from './quietly'

export const fastStore = {
  open: (instance: string) => {
    const texts = createMMKV({ id: instance })
    return {
      getText: (key: string) => texts.getString(key) ?? null,
      set: (key: string, text: string) => quietly(() => texts.set(key, text)),
    }
  },
}
