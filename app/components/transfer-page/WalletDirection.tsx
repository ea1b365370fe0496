import type { ReactNode } from 'react'

import { useWalletQuery } from '@/api/queries/wallet'
import { Glyph } from '@/components/icons/Glyph'
import { Box, Circle, Text, useTheme } from '@/components/primitives'
import { formatPlanValue } from '@/services/format-amount'

type Props = { direction: 'to' | 'from'; counterpart?: ReactNode }

/** The wallet, and where its money comes from or goes to. */
export function WalletDirection({ direction, counterpart }: Props) {
  const { colors } = useTheme()
  const { wallet, requestStatus } = useWalletQuery()

  const isFrom = direction === 'from'
  const walletEnd = (
    <Box key="wallet" flex={1} alignItems={isFrom ? 'flex-start' : 'flex-end'}>
      <Text fontWeight="500">Kova Wallet</Text>
      {requestStatus === 'success' && (
        <Text variant="body-13-regular" color="soft-tect">
          {formatPlanValue(wallet.balanceUsd)}
        </Text>
      )}
    </Box>
  )
  const otherEnd = (
    <Box key="other" flex={1} alignItems={isFrom ? 'flex-end' : 'flex-start'}>
      {typeof counterpart === 'string' ? <Text fontWeight="500">{counterpart}</Text> : counterpart}
    </Box>
  )

  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={12}
      minHeight={70}
      px="m"
      py="s"
      bg="offWhite0003"
      borderRadius="l"
    >
      {isFrom ? walletEnd : otherEnd}
      <Circle size={32} bg="background">
        <Glyph name="md-arrow-forward" size={18} color={colors.primary} />
      </Circle>
      {isFrom ? otherEnd : walletEnd}
    </Box>
  )
}
