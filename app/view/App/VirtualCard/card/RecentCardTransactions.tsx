import { useNavigation } from '@react-navigation/native'

import { useVirtualCardTransactions } from '@/api/money/virtual-card/hooks'
import { Loaded } from '@/components/page/Loaded'
import { Box, Text } from '@/components/primitives'
import { Retry } from '@/components/retry/Retry'
import { SectionHeader } from '@/components/section-header/SectionHeader'
import { paths } from '@/navigation/paths'
import { GUTTER } from '@/view/App/VirtualCard/gutter'
import { CardTransactionRow } from '@/view/App/VirtualCard/transactions/CardTransactionRow'

const FAILURE = "We couldn't fetch your transactions"

/** The list behind "View all" holds more as soon as somebody has scrolled down there. */
const MOST = 10

export function RecentCardTransactions({ cardId }: { cardId: string }) {
  const navigation = useNavigation()
  const { data: transactions, ...query } = useVirtualCardTransactions(cardId)

  return (
    <Box px={GUTTER}>
      <SectionHeader
        title="Recent transactions"
        linkText="View all"
        onPress={() =>
          navigation.navigate(
            ...paths.wallet({ screen: 'VirtualCardTransactions', params: { id: cardId } }),
          )
        }
      />
      <Loaded queries={[query]} failure={FAILURE}>
        {query.isRefetchError && (
          <Retry text={FAILURE} containerStyle={{ marginVertical: 16 }} onRetry={query.refetch} />
        )}
        {transactions.length === 0 && !query.isRefetchError && (
          <Text color="soft-tect" textAlign="center" py="l">
            Your transactions will appear here. You have no transaction on your virtual card yet.
          </Text>
        )}
        {transactions.slice(0, MOST).map((item, position) => (
          <CardTransactionRow
            key={position}
            item={item}
            navigateToTransactionDetail={() =>
              navigation.navigate(
                ...paths.wallet({
                  screen: 'VirtualCardTransaction',
                  params: { transaction: item },
                }),
              )
            }
          />
        ))}
      </Loaded>
    </Box>
  )
}
