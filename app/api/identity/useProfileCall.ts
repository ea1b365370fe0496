import { isUnconfirmed } from '@/api/cache/isUnconfirmed'
import { isTimeout, queryClient } from '@/api/cache/query-client'
import { pause } from '@/api/permissions/waitFor'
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
      const load = queryClient.fetchQuery({ ...userConfig, staleTime: 0 }).catch(() => undefined)
      // Nobody waits for a silent server as long as that a second time.
      const user = await (isTimeout(error)
        ? Promise.race([load, pause(3000).then(() => undefined)])
        : load)
      if (!user || !hasArrived(user)) throw error
    }
  }
}
