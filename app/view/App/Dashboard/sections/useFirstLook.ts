import { useState } from 'react'

import { usePlans } from '@/api/queries/plans'
import { useUser } from '@/api/queries/user'
import { getIsNewSignUp } from '@/services/settings-store'
import { useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'

/**
 * Tells whether the profile or the plans of somebody new to this phone are still to come.
 * What they show appears at once then, so that nothing moves under a finger.
 */
export function useFirstLook() {
  const profile = useUser()
  const plans = usePlans()
  const isKnown = useAppSelector((state) => Boolean(selectAppUser(state).id))
  const [isNew] = useState(() => !isKnown || getIsNewSignUp())

  return isNew && [profile, plans].some(isOnItsWay)
}

/** Later tries do not count: by then the page shows that the first one failed. */
const isOnItsWay = (query: { isPending: boolean; errorUpdateCount: number }) =>
  query.isPending && query.errorUpdateCount === 0
