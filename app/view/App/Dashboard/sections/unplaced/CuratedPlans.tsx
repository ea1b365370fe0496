/*
 * Fetches the asset classes on mount and shows them as a horizontal row of cards, each leading to
 * the screen that creates a plan from it. The fetch result is not used here directly: the section
 * redraws from the plan slice, with bones while pending, a retry when a failure leaves nothing to
 * show, and the cards on success. A press first passes the plan check and navigates only if that
 * allows it.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { FlatList } from 'react-native'

import type { AssetClassInfo } from '@/api/types/plans'
import { Box } from '@/components/primitives'
import { Retry } from '@/components/retry/Retry'
import { RiskPlans } from '@/components/unplaced/RiskPlans'
import { Bones } from '@/platform/bones'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { getAssetClassesDispatcher } from '@/store/plan/unplaced'
import { SectionTitle } from '@/view/App/Dashboard/sections/SectionTitle'

import { cardSpec } from './SliderComp'
import { useMayCreatePlan } from './useMayCreatePlan'

/** The asset classes that a plan can hold. */
export function CuratedPlans() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const { assetClasses, requestStatus } = useAppSelector((state) => state.plan)
  const mayCreatePlan = useMayCreatePlan()
  useEffect(() => {
    void dispatch(getAssetClassesDispatcher())
  }, [dispatch])

  // The check runs at the press and not while rendering, because it may raise an alert.
  const open = (item: AssetClassInfo) => {
    if (!mayCreatePlan()) return
    navigation.navigate('AssetClassStack', {
      screen: 'CreateAsset',
      params: { item, fromDashboard: true },
    })
  }

  // The status is a single field of the plan slice, which Goals and the Build Wealth tab read too,
  // so a change to it shows in all three places.
  return (
    <Box>
      <SectionTitle title="Asset Classes" subtitle="Some plans for you based on your profile" />
      {requestStatus === 'pending' && <Bones isLoading layout={BONES} />}
      {requestStatus === 'failed' && assetClasses.length === 0 && (
        <Retry
          text="Something went wrong fetching Asset classes"
          onRetry={() => dispatch(getAssetClassesDispatcher())}
        />
      )}
      {requestStatus === 'success' && (
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          snapToInterval={cardSpec.FULL_SIZE}
          data={assetClasses.filter(({ name }) => name !== 'Venture Capital')}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <RiskPlans name={item.longName} riskLevel={item.riskLevel} onPress={() => open(item)} />
          )}
        />
      )}
    </Box>
  )
}

/**
 * CARD must stand above BONES, which spreads it while the module loads. The component can use
 * BONES from further up because it reads it only when it renders.
 */
const CARD = { width: cardSpec.ITEM_WIDTH, height: 150, marginRight: 12, borderRadius: 12 }
const BONES = [
  {
    key: 'cards',
    flexDirection: 'row' as const,
    children: ['first', 'second', 'third'].map((key) => ({ key, ...CARD })),
  },
]
