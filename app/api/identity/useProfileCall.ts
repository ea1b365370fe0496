import { isUnconfirmed } from '@/api/cache/isUnconfirmed'
import { queryClient } from '@/api/cache/query-client'
import { useUserConfig } from '@/api/queries/user'
import type { UserProfile } from '@/api/types/people'

/**
 * Sends what changes the profile. Where only the answer got lost, the profile shows that it has
 * arrived: then it counts as done, since a second try would be refused or checked twice.
 */
export function useProfileCall() {
  const userConfig = useUserConfig()

  return async (send: () => Promise<unknown>, hasArrived: (user: UserProfile) => boolean) => {
    try {
      await send()
    } catch (error) {
      if (!isUnconfirmed(error)) throw error
      const user = await queryClient
        .fetchQuery({ ...userConfig, staleTime: 0 })
        .catch(() => undefined)
      if (!user || !hasArrived(user)) throw error
    }
  }
}
