import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'

import { useSetupState } from '@/api/account-hooks/useSetupState'
import { useGetOnboardingSeries } from '@/api/onboarding-series'
import { useInvalidateCache } from '@/api/queries/invalidate'
import { KovaLogoIcon } from '@/components/icons'
import { Box } from '@/components/primitives'
import { Screen } from '@/components/screen/Screen'
import { spacing } from '@/components/theme/tokens'
import { RefreshControl } from '@/platform/refreshControl'
import { BalanceSlider, CustomerCorner, PlanList, Quotes } from '@/view/App/Dashboard/sections'
import { AddMoney } from '@/view/App/Dashboard/sections/AddMoney'
import { Campaigns } from '@/view/App/Dashboard/sections/campaigns/Campaigns'
import { CompleteProfile } from '@/view/App/Dashboard/sections/CompleteProfile'
import { EarningsButton } from '@/view/App/Dashboard/sections/earnings/EarningsButton'

import { HomeHeader } from './HomeHeader'
import { useDeviceRegistration } from './useDeviceRegistration'

export function HomeScreen() {
  const page = useRef<ScrollView>(null)
  const { isRefreshing, retryFetch } = useSetupState()
  const { invalidateWalletStats } = useInvalidateCache()
  // Loaded early, so that the videos are there when the user opens them.
  useGetOnboardingSeries()
  useScrollToTop(page)
  useDeviceRegistration()

  const handleRefresh = () => {
    void invalidateWalletStats()
    void retryFetch()
  }

  return (
    <Screen
      preset="scroll"
      innerRef={page}
      showScrollLabel
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={handleRefresh} />}
      style={{ paddingHorizontal: spacing.m }}
    >
      <HomeHeader />
      <Campaigns />
      <BalanceSlider />
      <AddMoney />
      <EarningsButton />
      <CompleteProfile />
      <PlanList />
      <CustomerCorner />
      <Quotes />
      <Box alignItems="center" my={60}>
        <KovaLogoIcon width={81} height={26} />
      </Box>
    </Screen>
  )
}
