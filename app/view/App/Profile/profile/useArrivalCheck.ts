import { useUser } from '@/api/queries/user'
import type { UserProfile } from '@/api/types/people'
import { useAppDispatch } from '@/store/hooks'
import { hideNotification } from '@/store/notification/actions'

/**
 * For a change that failed: only its answer may have got lost. Gives whether the profile has the
 * change all the same, and then takes the error off the screen.
 */
export function useArrivalCheck() {
  const dispatch = useAppDispatch()
  const { refetch } = useUser()

  return async (hasArrived: (user: UserProfile) => boolean) => {
    const { data: user } = await refetch()
    if (!user || !hasArrived(user)) return false
    dispatch(hideNotification())
    return true
  }
}
