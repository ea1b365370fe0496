import { QueryClient } from '@tanstack/react-query'
import { Keyboard } from 'react-native'

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { staleTime: 60_000 },
    mutations: { onError: () => Keyboard.dismiss() },
  },
})
