import { useNavigation } from '@react-navigation/native'

import { useChallengesQuery } from '@/api/challenges'
import { paths } from '@/navigation/paths'
import { useAppDispatch } from '@/store/hooks'
import { watchPlanChallengeSuccessDispatcher } from '@/store/plan/thunks'

import { PlanTypesCard } from './PlanTypesCard'

/** Leads to the user's own challenge, or to the way into it. */
export function PayDayCard() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const { joinedChallenges } = useChallengesQuery()

  const open = () => {
    const own = joinedChallenges.find(({ challenge }) => challenge.planName === 'Pay Day')
    if (own) {
      dispatch(watchPlanChallengeSuccessDispatcher(own.challengePlan))
      navigation.navigate('PlanDetails', { planId: own.challengePlan.id, canGoBack: true })
      return
    }
    navigation.navigate(
      ...paths.signedIn({
        screen: 'PayDayStack',
        params: {
          screen: 'PayDayLanding',
          params: { planName: 'PayDay Challenge', image: require('@/assets/images/payday.png') },
        },
      }),
    )
  }

  return <PlanTypesCard isPayDayChallenge onPress={open} />
}
