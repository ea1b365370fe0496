import { useNavigation } from '@react-navigation/native'

import { useAssetBasedPlans, useGoalBasedPlans } from '@/api/queries/plans'
import { useUser } from '@/api/queries/user'
import { Divider } from '@/components/primitives'
import { paths } from '@/navigation/paths'
import { logEvent } from '@/services/analytics'

import { BUILD_WEALTH_GOAL } from './build-wealth-goal'
import { CatalogueTile } from './CatalogueTile'
import { PlansAccordion } from './PlansAccordion'
import { riskOf, sortByRisk } from './risk-levels'

/** All kinds of plans, in four sections. */
export const PlanCatalogue = () => (
  <>
    <AssetClassSection />
    <Border />
    <GoalClassSection />
    <Border />
    <OthersClassSection />
    <Border />
    <ThemeClassSection />
  </>
)

/** Stands on the next section's ground: two open ones then have no gap between them. */
const Border = () => <Divider mx="m" style={{ marginBottom: -1, zIndex: 1 }} />

function AssetClassSection() {
  const navigation = useNavigation()
  const { data: catalogue, ...query } = useAssetBasedPlans()

  return (
    <PlansAccordion
      open
      title="Asset classes"
      subTitle="Invest in an asset below that matches your interest and risk appetite."
      query={query}
    >
      {sortByRisk(catalogue?.data ?? []).map((item) => (
        <CatalogueTile
          key={item.id}
          name={item.name}
          picture={item.landingPageImage}
          badge={riskOf(item.riskLevel)}
          onPress={() =>
            navigation.navigate('AssetClassStack', {
              screen: 'CreateAsset',
              params: { item, fromDashboard: true },
            })
          }
        />
      ))}
    </PlansAccordion>
  )
}

function GoalClassSection() {
  const navigation = useNavigation()
  const { data: catalogue, ...query } = useGoalBasedPlans()
  const { user } = useUser()
  const goals = [...(user?.hasBuildWealth ? [] : [BUILD_WEALTH_GOAL]), ...(catalogue?.data ?? [])]

  return (
    <PlansAccordion
      open
      title="Goals"
      subTitle="Invest toward any personal or financial goal of your choice."
      query={query}
    >
      {goals.map((item) => (
        <CatalogueTile
          key={item.id}
          name={item.planName}
          picture={item.landingPageImage}
          onPress={() =>
            navigation.navigate('GoalClass', {
              screen: 'CreateGoal',
              params: { item, fromDashboard: true },
            })
          }
        />
      ))}
    </PlansAccordion>
  )
}

const GIFT = { planName: 'Gift a plan', image: require('@/assets/images/gift.png'), id: '1' }
const PAY_DAY = {
  planName: 'PayDay Challenge',
  image: require('@/assets/images/payday.png'),
  id: '2',
}

function OthersClassSection() {
  const navigation = useNavigation()
  const { user } = useUser()

  const openGift = () => {
    logEvent('begin_send_gift_plan')
    navigation.navigate(
      ...paths.signedIn({
        screen: 'GiftPlanStack',
        params: { screen: 'GiftPlan', params: GIFT },
      }),
    )
  }

  const openChallenge = () =>
    navigation.navigate(
      ...paths.signedIn({
        screen: 'PayDayStack',
        params: { screen: 'PayDayLanding', params: PAY_DAY },
      }),
    )

  return (
    <PlansAccordion title="Others" subTitle="Explore some additional plans and actions on Kova.">
      <CatalogueTile name={GIFT.planName} picture={GIFT.image} onPress={openGift} />
      {user?.hasPayDay !== true && (
        <CatalogueTile name={PAY_DAY.planName} picture={PAY_DAY.image} onPress={openChallenge} />
      )}
    </PlansAccordion>
  )
}

const ThemeClassSection = () => (
  <PlansAccordion
    isComingSoon
    title="Themes"
    subTitle="Invest in curated plans that match your interest or beliefs."
  >
    <CatalogueTile
      name="Dividend Income"
      picture={require('@/assets/images/dividend-income.png')}
    />
    <CatalogueTile name="Halal plan" picture={require('@/assets/images/halal-plan.png')} />
  </PlansAccordion>
)
