import { joinChallenge } from '@/api/challenges'
import { useMoneyMutation } from '@/api/money/useMoneyMutation'
import { useInvalidateCache } from '@/api/queries/invalidate'

/** It makes a plan, and the profile tells from then on that the user has joined. */
export function useJoinChallenge() {
  const { invalidateUserCache } = useInvalidateCache()

  return useMoneyMutation('joinChallenge', joinChallenge, {
    touched: 'plans',
    onSuccess: () => void invalidateUserCache(),
  })
}
