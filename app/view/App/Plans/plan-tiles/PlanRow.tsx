import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import type { UserPlan } from '@/api/types/plans'

import { PlanCard } from './PlanCard'

type Props = {
  plans: UserPlan[]
  /** Stands before them. */
  first?: ReactNode
}

/** Plans side by side, from edge to edge. Each leads to its own page, and back. */
export function PlanRow({ plans, first }: Props) {
  const navigation = useNavigation()

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      // Room for the shadows. The last card brings a margin of its own.
      contentContainerStyle={{ paddingLeft: 16, paddingRight: 24, paddingBottom: 32 }}
    >
      {first}
      {plans.map((plan) => (
        <PlanCard
          key={plan.id}
          plan={plan}
          onNavigate={() =>
            navigation.navigate('PlanDetails', { planId: plan.id, canGoBack: true })
          }
        />
      ))}
    </ScrollView>
  )
}
