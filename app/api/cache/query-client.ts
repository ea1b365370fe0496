import { QueryClient } from '@tanstack/react-query'
import { Keyboard } from 'react-native'

import { statusOf } from '@/api/money/status-of'

const MAX_RETRIES = 2

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: 60_000,
      // A refusal stays one: only what may have been bad luck is asked for again.
      retry: (failures, error) => failures < MAX_RETRIES && !(Number(statusOf(error)) < 500),
      // Without a connection a call fails at once, and the screen can say so.
      networkMode: 'always',
    },
    mutations: {
      onError: () => Keyboard.dismiss(),
      // A payment that waited for the connection could be made twice by somebody who tries again.
      networkMode: 'always',
    },
  },
})
