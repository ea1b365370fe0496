import { useMutation, type UseMutationOptions } from '@tanstack/react-query'
import { useStore } from 'react-redux'

import { useDisplayMessage } from '@/api/queries/messages'
import type { RootState } from '@/store/types'

/** A call that shows why it failed, unless it has an `onError` of its own. */
export function useServerMutation<Reply, Values = void>({
  onError,
  ...options
}: Omit<UseMutationOptions<Reply, Error, Values>, 'onMutate'>) {
  const { displayServerError } = useDisplayMessage()
  const store = useStore<RootState>()

  return useMutation({
    ...options,
    onMutate: () => store.getState().user.token,
    onError: (error, values, session, context) => {
      // Whoever has signed out, or in, since then has nothing to do with it.
      if (session && session !== store.getState().user.token) return
      if (onError) return onError(error, values, session, context)
      displayServerError(error)
    },
  })
}
