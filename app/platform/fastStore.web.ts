import { pageStorage } from '@/platform/pageStorage.web'
import { quietly } from '@/platform/quietly'

import type { fastStore as native } from './fastStore'

export const fastStore: typeof native = {
  open: (instance) => ({
    getText: (key) => pageStorage.get(`${instance}/${key}`),
    set: (key, text) => quietly(() => pageStorage.set(`${instance}/${key}`, text)),
  }),
}
