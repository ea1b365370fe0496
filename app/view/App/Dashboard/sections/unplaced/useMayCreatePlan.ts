import { useNavigation } from '@react-navigation/native'

import { planRestriction } from '@/services/vocabulary/email-verification'
import { useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'

/** Tells whether the user may create another plan, after an alert if not. */
export function useMayCreatePlan() {
  const navigation = useNavigation()
  const { emailVerified = false } = useAppSelector(selectAppUser)
  const { userPlans } = useAppSelector((state) => state.plan.userPlans)
  return () => !planRestriction(userPlans, emailVerified, navigation)
}
