import { useNavigation } from '@react-navigation/native'
import Animated from 'react-native-reanimated'

import { useSettings } from '@/api/app-hooks/useSettings'
import { useWalletQuery, useWalletStats } from '@/api/queries/wallet'
import { Paginator } from '@/components/paginator/Paginator'
import { usePagedScroll } from '@/components/paginator/usePagedScroll'
import { Box } from '@/components/primitives'
import { screenWidth } from '@/components/theme'
import { colors } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'
import { firebaseAnalytics } from '@/services/analytics'

import { BalanceCard } from './BalanceCard'

const PAGE_WIDTH = screenWidth - 32
const VIEWS = ['total balance', 'investing balance', 'wallet balance']

export function BalanceSlider() {
  const navigation = useNavigation()
  const { wallet, requestStatus, refetch: refetchWallet } = useWalletQuery()
  const { stats, refetch: refetchStats, ...statsQuery } = useWalletStats()
  const { toggleWalletBalanceDisplay } = useSettings()
  const { onScroll, position } = usePagedScroll(PAGE_WIDTH, reportView)

  const common = {
    width: PAGE_WIDTH,
    toggleBalanceVisibility: toggleWalletBalanceDisplay,
    handleRetry: () => Promise.all([refetchWallet(), refetchStats()]),
  }
  const gains = {
    ...common,
    gains: stats.percentageChange,
    // Without them a page would show $0.00, or what was, as if that were all the user has.
    requestStatus: requestStatus === 'success' ? statsQuery.requestStatus : requestStatus,
  }

  return (
    <Box
      bg="offWhiteWhite"
      borderRadius="xl"
      borderWidth={1}
      borderColor="offWhite0003"
      boxShadow={`0px 30px 30px -22px ${colors.lightStroke}`}
      py="m"
    >
      <Animated.ScrollView
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        // Over the border, so that the pages fit.
        style={{ marginHorizontal: -1 }}
      >
        <BalanceCard {...gains} title="Total Balance" balance={stats.totalBalance ?? 0} />
        <BalanceCard {...gains} title="Investing Balance" balance={stats.investmentBalance ?? 0} />
        <BalanceCard
          {...common}
          title="Wallet Balance"
          balance={wallet.balance}
          requestStatus={requestStatus}
          onNavigate={() => navigation.navigate(...paths.walletTab)}
        />
      </Animated.ScrollView>
      <Box mt={4}>
        <Paginator
          {...position}
          pageSize={VIEWS.length}
          itemWidth={PAGE_WIDTH}
          dotSize={5}
          dotColor="neutral-grey"
          cursorColor="soft-tect"
        />
      </Box>
    </Box>
  )
}

function reportView(page: number) {
  firebaseAnalytics.logEvent('scroll_balance_view', {
    origin_screen_name: 'Home',
    balance_view: VIEWS[page],
  })
}
