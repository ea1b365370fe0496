import { alert } from '@/platform/alert'
import { logCalls } from '@/platform/deviceLog.web'
import { pageEvents } from '@/platform/pageEvents.web'

import type { chat as native } from './chat'

export const chat: typeof native = logCalls(
  'chat',
  {
    init: () => {},
    setUser: async () => {},
    setUserProperties: async () => {},
    identify: async (_, restoreId) => {
      // The service makes one for a user that it meets for the first time.
      if (!restoreId) pageEvents.send('app-restore-id', undefined)
    },
    resetUser: () => {},
    getUser: async () => ({ restoreId: 'browser' }),
    open: () =>
      alert('Customer chat', undefined, [{ text: 'Close', style: 'cancel' }], { cancelable: true }),
    setPushToken: () => {},
    onRestoreId: (listener) => pageEvents.on('app-restore-id', listener),
  },
  ['init', 'setPushToken'],
)
