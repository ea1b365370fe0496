import { createMMKV } from 'react-native-mmkv'

const texts = createMMKV({ id: 'texts' })

/** Each call rejects when the phone's storage fails. */
export const textStorage = {
  get: async (key: string) => texts.getString(key) ?? null,
  set: async (key: string, text: string) => texts.set(key, text),
  remove: async (key: string) => {
    texts.remove(key)
  },
  allKeys: async () => texts.getAllKeys(),
  removeMany: async (keys: string[]) => keys.forEach((key) => texts.remove(key)),
}
