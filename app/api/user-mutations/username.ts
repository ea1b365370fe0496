import { useServerMutation } from '@/api/cache/useServerMutation'
import { useProfileCall } from '@/api/identity/useProfileCall'
import { createUsername } from '@/api/newer/users'
import { useInvalidateCache } from '@/api/queries/invalidate'
import { removeAtSign } from '@/services/helpers'

export function useCreateUsername() {
  const { invalidateUserCache } = useInvalidateCache()
  const call = useProfileCall()

  return useServerMutation({
    mutationKey: ['createUsername'],
    mutationFn: async (typed: string) => {
      const username = removeAtSign(typed)
      await call(
        () => createUsername(username),
        (user) => user.username === username,
      )
      return { username }
    },
    onSuccess: (change) => {
      void invalidateUserCache(change)
    },
  })
}
