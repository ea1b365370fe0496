import { useEffect, useState } from 'react'

import type { ChallengeBreakdownPeriod, UserPlan } from '@/api/types/plans'
import { getChallengeBreakdown } from '@/store/challenge/selectors'
import { fetchChallengeBreakdownDispatcher } from '@/store/challenge/thunks'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

const NO_MONTHS: ChallengeBreakdownPeriod[] = []

/**
 * The months of a challenge that can be paid. None for other plans, and until they are loaded: the
 * store may still hold those of another challenge.
 */
export function useChallengeMonths(plan?: UserPlan) {
  const dispatch = useAppDispatch()
  const breakdown = useAppSelector(getChallengeBreakdown)
  const [loadedName, setLoadedName] = useState<string>()
  const name = plan?.type === 'savings' ? plan.name : undefined

  useEffect(() => {
    if (name === undefined) return
    void dispatch(fetchChallengeBreakdownDispatcher(name)).then(({ requestStatus }) => {
      if (requestStatus === 'success') setLoadedName(name)
    })
    // Anew also when the plan has changed: then it may have been paid into.
  }, [plan, name, dispatch])

  return name !== undefined && loadedName === name ? breakdown : NO_MONTHS
}
