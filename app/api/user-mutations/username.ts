import { useMutation } from '@tanstack/react-query'

import { createUsername } from '@/api/newer/users'
import { useInvalidateCache } from '@/api/queries/invalidate'
import { removeAtSign } from '@/services/helpers'

/** The screen shows what went wrong, beside the name. */
export function useCreateUsername() {
  const { invalidateUserCache } = useInvalidateCache()

  return useMutation({
    mutationKey: ['createUsername'],
    mutationFn: (username: string) => createUsername(removeAtSign(username)),
    onSuccess: () => {
      void invalidateUserCache()
    },
  })
}
