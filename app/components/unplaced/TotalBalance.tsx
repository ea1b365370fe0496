import { useNavigation } from '@react-navigation/native'

import { useWalletQuery } from '@/api/queries/wallet'
import { Button } from '@/components/buttons/Button'
import { Glyph, Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'
import { renderBalance } from '@/services/vocabulary'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { toggleTotalBalanceVisibilityDispatcher } from '@/store/wallet/unplaced'

/** All that the user owns, which can be hidden until the next start, and a way to add to it. */
export function TotalBalance() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const isVisible = useAppSelector((state) => state.wallet.isTotalBalanceVisible)
  const { data: wallet } = useWalletQuery()

  return (
    <Box>
      <Box flexDirection="row" alignItems="center" gap={6}>
        <Text color="soft-tect">Total Balance</Text>
        <Touchable
          aria-label={isVisible ? 'Hide the total balance' : 'Show the total balance'}
          hitSlop={14}
          onPress={() => dispatch(toggleTotalBalanceVisibilityDispatcher(!isVisible))}
        >
          <Glyph
            name={isVisible ? 'ios-eye-off' : 'ios-eye'}
            size={18}
            color={colors['soft-tect']}
          />
        </Touchable>
      </Box>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Text variant="header-h1-24-bold" flexShrink={1}>
          {/* Until it is known, $0.00 would be a false answer. */}
          {wallet && renderBalance(isVisible, wallet.totalBalance)}
        </Text>
        <Button
          preset="secondary"
          style={{ padding: 12 }}
          onPress={() => navigation.navigate(...paths.wallet({ screen: 'AddMoney' }))}
        >
          <Box flexDirection="row" alignItems="center" gap={4}>
            <Icon name="plus-dark-outline" size={16} />
            <Text variant="button-14-medium">Add Money</Text>
          </Box>
        </Button>
      </Box>
    </Box>
  )
}
