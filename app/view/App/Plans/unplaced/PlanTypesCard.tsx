import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'

import type { AssetClassInfo, GoalPlanTemplate } from '@/api/types/plans'
import { Text, Touchable } from '@/components/primitives'
import { getComputedHeight, getComputedWidth } from '@/components/theme'
import { useAssetPlanParams } from '@/view/App/Plans/asset-plan/useAssetPlanParams'
import { TilePicture } from '@/view/App/Plans/plan-tiles/TilePicture'

type PlanKind = AssetClassInfo | GoalPlanTemplate

type Props = {
  plan?: PlanKind
  isPayDayChallenge?: boolean
  /** Replaces the way into the plan's wizard. */
  onPress?: () => void
}

/** A kind of plan to begin with. */
export function PlanTypesCard({ plan, isPayDayChallenge = false, onPress }: Props) {
  const openWizard = useOpenWizard()
  const { title, description, picture } = contentOf(isPayDayChallenge ? undefined : plan)

  return (
    <Touchable onPress={onPress ?? (() => plan && openWizard(plan))} style={styles.card}>
      <TilePicture source={picture} texts="light" />
      <Text variant="bold-18" color="white">
        {title}
      </Text>
      {description && <Text color="white">{description}</Text>}
      <Text variant="links-15-bold" color="white" textDecorationLine="underline">
        Start investing
      </Text>
    </Touchable>
  )
}

const PAY_DAY = {
  title: 'PayDay Challenge',
  description: '',
  picture: require('@/assets/future/images/payday.jpg'),
}

function contentOf(plan?: PlanKind) {
  if (!plan) return PAY_DAY
  return 'planName' in plan
    ? { title: plan.planName, description: '', picture: { uri: plan.planImage } }
    : { title: plan.name, description: plan.description, picture: { uri: plan.iconUrl } }
}

function useOpenWizard() {
  const navigation = useNavigation()
  const toPlanParams = useAssetPlanParams()

  return (plan: PlanKind) => {
    if ('planName' in plan) {
      navigation.navigate('GoalClass', {
        screen: 'CreateGoal',
        params: { item: plan, fromDashboard: false },
      })
    } else {
      navigation.navigate('AssetClassStack', { screen: 'AssetClass', params: toPlanParams(plan) })
    }
  }
}

const styles = StyleSheet.create({
  card: {
    height: getComputedHeight(335),
    justifyContent: 'flex-end',
    paddingLeft: getComputedWidth(20),
    paddingRight: getComputedWidth(30),
    paddingBottom: getComputedWidth(30),
  },
})
