import type { UserPlan } from '@/api/types/plans'
import { useAppSelector } from '@/store/hooks'
import { getPlanImage } from '@/store/plan/images'
import { selectPlanTypeImages } from '@/store/plan/selectors'

/** Nothing until the plan's own picture is known: one that belongs to other plans would show. */
export function usePlanPicture(plan?: UserPlan) {
  const images = useAppSelector(selectPlanTypeImages(plan?.category))
  return plan && (plan.pictureUrl || images) ? getPlanImage(plan, images) : undefined
}
