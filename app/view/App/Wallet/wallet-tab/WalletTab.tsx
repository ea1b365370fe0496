import { useNavigation } from '@react-navigation/native'
import type { RefObject } from 'react'
import type { ScrollView } from 'react-native'

import { useSetupState } from '@/api/account-hooks/useSetupState'
import { useInvalidateCache } from '@/api/queries/invalidate'
import { useWalletQuery } from '@/api/queries/wallet'
import { Screen } from '@/components/screen/Screen'
import { paths } from '@/navigation/paths'
import { RefreshControl } from '@/platform/refreshControl'
import { WalletInterestTab } from '@/view/App/Wallet/interest/WalletInterestTab'

import { LinkedCardSection } from './LinkedCardSection'
import { RecentTransactions } from './RecentTransactions'
import { WalletAction } from './WalletAction'
import { WalletBalance } from './WalletBalance'

type Props = { innerRef: RefObject<ScrollView | null> }

export function WalletTab({ innerRef }: Props) {
  const navigation = useNavigation()
  const { wallet } = useWalletQuery()
  const { isRefreshing, retryFetch } = useSetupState()
  const { invalidateTransactions } = useInvalidateCache()

  const handleRefresh = () => {
    // Or the balance would show money whose movement is missing below.
    void invalidateTransactions()
    void retryFetch()
  }

  return (
    <Screen
      unsafe
      preset="scroll"
      innerRef={innerRef}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={handleRefresh} />}
      style={{ paddingHorizontal: 20, paddingTop: 32, paddingBottom: 32, gap: 16 }}
    >
      <WalletBalance />
      <WalletAction />
      {wallet.interestEnabled && <WalletInterestTab />}
      <LinkedCardSection
        handlePress={() =>
          navigation.navigate(
            ...paths.signedIn({ screen: 'AccountsAndCardsStack', params: { screen: 'Cards' } }),
          )
        }
      />
      <RecentTransactions />
    </Screen>
  )
}
