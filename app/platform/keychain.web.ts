import { logCalls } from '@/platform/deviceLog.web'

import type { keychain as native } from './keychain'

// In memory alone: whatever a browser stores, scripts and people at the machine can read.
const entries = new Map<string, { username: string; password: string }>()

export const keychain: typeof native = logCalls(
  'keychain',
  {
    set: async (username, password, service) => {
      entries.set(service, { username, password })
    },
    get: async (service = 'unnamed') => entries.get(service) ?? false,
    remove: async (service) => {
      entries.delete(service)
    },
  },
  ['set'],
)
