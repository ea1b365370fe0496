import { focusManager, notifyManager, QueryClient } from '@tanstack/react-query'
import { isAxiosError } from 'axios'
import { AppState, Keyboard, Platform } from 'react-native'

import { statusOf } from './statusOf'

const MAX_RETRIES = 2

// By itself a button would learn a moment late that its request runs: a double tap would send two.
notifyManager.setScheduler(queueMicrotask)

// Browsers tell by themselves when the user comes back to the app, say from the bank's.
if (Platform.OS !== 'web') {
  focusManager.setEventListener((setFocused) => {
    const listener = AppState.addEventListener('change', (state) => setFocused(state === 'active'))
    return () => listener.remove()
  })
}

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: 60_000,
      retry: (failures, error) => failures < MAX_RETRIES && isWorthRetrying(error),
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

export const isTimeout = (error: unknown) =>
  isAxiosError(error) && ['ECONNABORTED', 'ETIMEDOUT'].includes(error.code ?? '')

/** A refusal stays one, and nobody waits for a silent server longer than one time limit. */
const isWorthRetrying = (error: Error) => !isTimeout(error) && !(Number(statusOf(error)) < 500)
