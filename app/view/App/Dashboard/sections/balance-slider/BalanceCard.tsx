import { HASH, useHiddenAmount } from '@/api/app-hooks/useHiddenAmount'
import { Glyph, GreyArrow, UpArrowIcon } from '@/components/icons'
import { Box, Divider, Text, Touchable } from '@/components/primitives'
import { Retry } from '@/components/retry/Retry'
import { colors } from '@/components/theme/tokens'
import { Entrance } from '@/platform/entrance'
import type { RequestStatus } from '@/services/helpers'

import { BalanceCardLoader } from './BalanceCardLoader'

type Props = {
  title: string
  balance: number | string
  /** In percent. */
  gains?: number
  requestStatus: RequestStatus
  width: number
  handleRetry: () => unknown
  toggleBalanceVisibility: () => void
  /** Opens the wallet. A page that leads there shows no gains. */
  onNavigate?: () => void
}

export function BalanceCard({ requestStatus, width, handleRetry, ...content }: Props) {
  return (
    <Box width={width} alignItems="center" justifyContent="center" minHeight={139}>
      {requestStatus === 'failed' && (
        <Retry
          text="Failed to fetch balance"
          onRetry={handleRetry}
          // Off the dots below.
          containerStyle={{ paddingBottom: 10 }}
        />
      )}
      {requestStatus === 'pending' && <BalanceCardLoader />}
      {requestStatus === 'success' && <Content {...content} />}
    </Box>
  )
}

type ContentProps = Omit<Props, 'requestStatus' | 'width' | 'handleRetry'>

function Content({ title, balance, gains = 0, toggleBalanceVisibility, onNavigate }: ContentProps) {
  const amount = useHiddenAmount(balance)
  const isHidden = amount === HASH

  return (
    <>
      <Touchable
        aria-label={`${title}, ${isHidden ? 'show' : 'hide'} balances`}
        hitSlop={12}
        style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}
        onPress={toggleBalanceVisibility}
      >
        <Text color="soft-tect">{title}</Text>
        <Glyph name={isHidden ? 'eye-off' : 'eye'} size={15} color={colors['soft-tect']} />
      </Touchable>
      {/* The line of the dots reaches over the title, which must stay in reach. */}
      <Box height={44} justifyContent="center" pointerEvents="none">
        <Entrance animation={isHidden ? 'flipInX' : 'flipInY'} duration={800}>
          {/* The dots stand low on their line. */}
          <Text
            variant="header-display-32-reg"
            fontSize={isHidden ? 50 : 32}
            mb={isHidden ? 24 : 0}
          >
            {amount}
          </Text>
        </Entrance>
      </Box>
      <Divider width="60%" alignSelf="center" my={12} />
      {onNavigate ? (
        <Touchable
          hitSlop={12}
          style={{ flexDirection: 'row', alignItems: 'center', gap: 5 }}
          onPress={onNavigate}
        >
          <Text color="soft-tect">Open Wallet</Text>
          <GreyArrow width={10} height={10} style={{ transform: [{ rotate: '-90deg' }] }} />
        </Touchable>
      ) : (
        <Gains value={gains} />
      )}
    </>
  )
}

function Gains({ value }: { value: number }) {
  const isLoss = value < 0
  return (
    <Box flexDirection="row" alignItems="center">
      <Text color="soft-tect">Total Gains</Text>
      <Box mx={8} transform={[{ rotate: isLoss ? '180deg' : '0deg' }]}>
        <UpArrowIcon width={8} height={8} iconColor={isLoss ? '#EB5757' : '#27BF41'} />
      </Box>
      <Text variant="num-reg-16" color={isLoss ? 'red' : 'green'}>
        {value} %
      </Text>
    </Box>
  )
}
