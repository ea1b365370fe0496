import { useServerMutation } from '@/api/cache/useServerMutation'
import { editPlan } from '@/api/older/plans'
import { useInvalidateCache } from '@/api/queries/invalidate'
import { useDisplayMessage } from '@/api/queries/messages'
import type { UserPlan } from '@/api/types/plans'
import { extractErrorMessage } from '@/services/helpers/requests'

/** `failure` is what the user reads where the server gives no reason. */
export function useEditPlanMutation(planId: number, failure = 'Something went wrong') {
  const { invalidatePlanRelatedCache } = useInvalidateCache({ planId })
  const { displayError } = useDisplayMessage()

  return useServerMutation({
    mutationKey: ['editPlan', planId],
    mutationFn: (payload: Partial<UserPlan>) => editPlan({ planId, payload }),
    // It stays pending until the screens show the plan as it is now.
    onSuccess: invalidatePlanRelatedCache,
    onError: (error) => {
      displayError('Error', extractErrorMessage(error) || failure)
      // Only the answer may have got lost.
      void invalidatePlanRelatedCache()
    },
  })
}
