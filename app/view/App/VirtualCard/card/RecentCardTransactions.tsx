import { useNavigation } from '@react-navigation/native'

import { useVirtualCardTransactions } from '@/api/money/virtual-card/hooks'
import { Icon } from '@/components/icons'
import { Loaded } from '@/components/page/Loaded'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'
import { GUTTER } from '@/view/App/VirtualCard/gutter'
import { CardTransactionRow } from '@/view/App/VirtualCard/transactions/CardTransactionRow'

/** The list behind "View all" holds more as soon as somebody has scrolled down there. */
const MOST = 10

export function RecentCardTransactions({ cardId }: { cardId: string }) {
  const navigation = useNavigation()
  const { data: transactions, ...query } = useVirtualCardTransactions(cardId)

  return (
    <Box px={GUTTER}>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" mb="s">
        <Text role="heading" variant="header-h2-20-medium">
          Recent transactions
        </Text>
        <Touchable
          hitSlop={12}
          style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}
          onPress={() =>
            navigation.navigate(
              ...paths.wallet({ screen: 'VirtualCardTransactions', params: { id: cardId } }),
            )
          }
        >
          <Text variant="links-15-bold" color="primary">
            View all
          </Text>
          <Icon name="arrow-right" size={10} color={colors.primary} />
        </Touchable>
      </Box>
      <Loaded queries={[query]} failure="We couldn't fetch your transactions">
        {transactions.length === 0 && (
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
