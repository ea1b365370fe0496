import { useMutation, type UseMutationOptions } from '@tanstack/react-query'

import { useDisplayMessage } from '@/api/queries/messages'

/** A call that shows why it failed, unless it has an `onError` of its own. */
export function useServerMutation<Reply, Values = void>(
  options: UseMutationOptions<Reply, Error, Values>,
) {
  const { displayServerError, hideError } = useDisplayMessage()
  return useMutation({
    // The failure of the last try must not stand above the success of this one.
    onMutate: hideError,
    onError: (error) => displayServerError(error),
    ...options,
  })
}
