import { type NavigatorScreenParams, useNavigation } from '@react-navigation/native'

import type { Transaction } from '@/api/types/money'
import { Glyph } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'
import { TransactionItem } from '@/components/transaction-item/TransactionItem'
import type { TransactionsStackParams } from '@/navigation/params'
import { paths } from '@/navigation/paths'

type Props = { transactions: Transaction[] }

export function PlanTransactions({ transactions }: Props) {
  const navigation = useNavigation()

  const open = (params: NavigatorScreenParams<TransactionsStackParams>) =>
    navigation.navigate(...paths.signedIn({ screen: 'TransactionsStack', params }))

  return (
    <Box px="m" pt="l">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" mb="s">
        <Text role="heading" variant="header-h3-18-reg">
          Recent Transactions
        </Text>
        <Touchable
          hitSlop={12}
          style={{ flexDirection: 'row', alignItems: 'center', marginRight: -6 }}
          onPress={() => open({ screen: 'Transactions' })}
        >
          <Text variant="links-15-bold" color="primary">
            View All
          </Text>
          <Glyph name="chevron-forward" size={20} color={colors.primary} />
        </Touchable>
      </Box>
      {transactions.map((item) => (
        <TransactionItem
          key={item.id}
          item={item}
          navigate={() =>
            open({ screen: 'TransactionDetails', params: { transactionId: item.id } })
          }
        />
      ))}
    </Box>
  )
}
