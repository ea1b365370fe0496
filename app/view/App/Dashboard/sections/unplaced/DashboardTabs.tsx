/*
 * Puts two panels behind tabs, one for the Build Wealth plan and one for the wallet. The first
 * reads the plan slice of the store and the second a wallet query, so each loads, fails and
 * retries by itself. Both check the status before they draw any figures, and both pass their
 * balance through the same hook for hidden amounts. Pressing a panel navigates to the matching
 * screen.
 */
import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'

import { useHiddenAmount } from '@/api/app-hooks/useHiddenAmount'
import { useWalletQuery } from '@/api/queries/wallet'
import { Glyph } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { Retry } from '@/components/retry/Retry'
import { Tabs } from '@/components/unplaced/Tabs'
import { paths } from '@/navigation/paths'
import { Bones } from '@/platform/bones'
import { RemoteImage } from '@/platform/remoteImage'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { fetchBuildWealthPlanDispatcher } from '@/store/plan/thunks'

/**
 * Each key occurs again in tabComponents below, so a key renamed here has to be renamed there as
 * well.
 */
const ROUTES = [
  { key: 'buildWealth', title: 'Build Wealth' },
  { key: 'wallet', title: 'Wallet' },
]

type Props = { getIndex?: (index: number) => void }

/** The two places where money lies. */
export const DashboardTabs = ({ getIndex }: Props) => (
  <Tabs
    tabRoutes={ROUTES}
    getIndex={getIndex}
    tabComponents={[
      { key: 'buildWealth', component: <BuildWealthTab /> },
      { key: 'wallet', component: <WalletTab /> },
    ]}
  />
)

function BuildWealthTab() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const { buildWealthPlan: plan, requestStatus } = useAppSelector((state) => state.plan)
  // Hooks must run in the same order on every render, so the amount is worked out before the early
  // returns, even when there is no plan to show.
  const balance = useHiddenAmount(plan.currentBalance)

  if (requestStatus === 'pending') return <PanelBones />
  if (requestStatus === 'failed') {
    return (
      <Retry
        text="Can't fetch your Build wealth plan at this time"
        onRetry={() => dispatch(fetchBuildWealthPlanDispatcher())}
      />
    )
  }
  // A constant of its own keeps the narrowed type inside the press callback below, where a check
  // on plan.id would no longer count for TypeScript.
  const { id } = plan
  // A plan without an id or of another type counts as none, and the panel becomes an invitation to
  // create one.
  if (id === undefined || plan.type !== 'build-wealth') {
    return (
      <Panel onPress={() => navigation.navigate('BuildWealth')}>
        <Text variant="header-h3-18-reg">Own Your Future</Text>
        <Text color="soft-tect">Tap here to create a Build Wealth plan</Text>
      </Panel>
    )
  }
  // Falsy values take the fallbacks: an empty pictureUrl gives the bundled picture, and missing
  // gains read "+0.00 last week".
  return (
    <Panel onPress={() => navigation.navigate('PlanDetails', { planId: id })}>
      <RemoteImage
        source={
          plan.pictureUrl
            ? { uri: plan.pictureUrl }
            : require('@/assets/images/build-wealth-plan.png')
        }
        style={{ width: 96, height: 96 }}
      />
      <Text color="soft-tect">Build Wealth</Text>
      <Text variant="header-h2-20-bold">{balance}</Text>
      <Text color="soft-tect">Returns</Text>
      <Text color="green">+{plan.capitalGains || '0.00'} last week</Text>
    </Panel>
  )
}

function WalletTab() {
  const navigation = useNavigation()
  const { wallet, requestStatus, refetch } = useWalletQuery()
  // The balance is read before the status is checked, so the query has to supply a wallet object
  // even while it is pending.
  const balance = useHiddenAmount(wallet.balanceUsd)

  if (requestStatus === 'pending') return <PanelBones />
  if (requestStatus === 'failed') {
    return <Retry text="Unable to fetch your wallet" onRetry={refetch} />
  }
  return (
    <Panel onPress={() => navigation.navigate(...paths.walletTab)}>
      <Text color="soft-tect">Wallet Balance</Text>
      <Text variant="header-h2-20-bold">{balance}</Text>
      <Box flexDirection="row" alignItems="center">
        <Text>View Wallet</Text>
        <Glyph name="chevron-forward" size={20} />
      </Box>
    </Panel>
  )
}

const Panel = ({ children, onPress }: { children: ReactNode; onPress: () => void }) => (
  <Touchable onPress={onPress}>
    <Box bg="grey1" borderRadius="l" p="m">
      {children}
    </Box>
  </Touchable>
)

/**
 * A single block stands in for the whole panel, and both tabs share it.
 */
const PanelBones = () => (
  <Bones isLoading layout={[{ key: 'panel', height: 120, borderRadius: 12 }]} />
)
