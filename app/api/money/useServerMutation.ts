import { useMutation, type UseMutationOptions } from '@tanstack/react-query'

import { useDisplayMessage } from '@/api/queries/messages'

/** A call that shows why it failed, unless it has an `onError` of its own. */
export function useServerMutation<Reply, Values = void>(
  options: UseMutationOptions<Reply, Error, Values>,
) {
  const { displayServerError } = useDisplayMessage()

  return useMutation({
    onError: (error) => displayServerError(error),
    // Without a connection it fails at once. It would otherwise wait, and a payment tried twice
    // would be made twice as soon as the connection is back.
    networkMode: 'always',
    ...options,
  })
}
