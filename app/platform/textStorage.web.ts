import { pageStorage } from '@/platform/pageStorage.web'

import type { textStorage as native } from './textStorage'

export const textStorage: typeof native = {
  get: async (key) => pageStorage.get(key),
  set: async (key, text) => pageStorage.set(key, text),
  remove: async (key) => pageStorage.remove(key),
  // Those with a slash belong to the fast store, which outlives a removal of all texts.
  allKeys: async () => pageStorage.keys().filter((key) => !key.includes('/')),
  removeMany: async (keys) => keys.forEach(pageStorage.remove),
}
