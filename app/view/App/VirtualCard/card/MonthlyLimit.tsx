import Svg, { Circle } from 'react-native-svg'

import { HASH } from '@/api/app-hooks/useHiddenAmount'
import { useSettings } from '@/api/app-hooks/useSettings'
import { formatCurrency } from '@/components/money-format/money'
import { Box, Divider, Text } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'
import { GUTTER } from '@/view/App/VirtualCard/gutter'

type Props = {
  funded?: number
  limit?: number
  currency: string
  limitCurrency?: string
}

/** How much of this month's funding is used up, in percent. */
const filledOf = (funded = 0, limit = 1) => Math.min(100, Math.floor((funded * 100) / limit) || 0)

export function MonthlyLimit({ funded = 0, limit, currency, limitCurrency = 'USD' }: Props) {
  const { isWalletBalanceVisible } = useSettings()
  const show = (code: string, amount: number) =>
    isWalletBalanceVisible ? formatCurrency(code, amount) : `$${HASH}`

  return (
    <Box px={GUTTER}>
      <Divider />
      <Box flexDirection="row" alignItems="center" gap={16} py="m">
        <Ring fill={filledOf(funded, limit)} />
        <Box flex={1}>
          <Text variant="body-13-regular" color="soft-tect">
            Monthly limit
          </Text>
          <Text variant="num-reg-18" numberOfLines={1}>
            {show(currency, funded)} /{' '}
            <Text color={{ custom: '#94A1AD' }}>{show(limitCurrency, limit ?? 0)}</Text>
          </Text>
        </Box>
      </Box>
      <Divider />
    </Box>
  )
}

const RADIUS = 24
const LENGTH = 2 * Math.PI * RADIUS

function Ring({ fill }: { fill: number }) {
  const ring = { cx: 26, cy: 26, r: RADIUS, strokeWidth: 4, fill: 'none' }
  const turn = (fill / 50) * Math.PI

  return (
    <Box width={52} height={52} alignItems="center" justifyContent="center">
      <Svg width={52} height={52} style={{ position: 'absolute' }}>
        <Circle {...ring} stroke={colors.offWhite0003} />
        <Circle
          {...ring}
          stroke={colors.primary}
          strokeDasharray={[(LENGTH * fill) / 100, LENGTH]}
          transform="rotate(-90 26 26)"
        />
        <Circle
          cx={26 + RADIUS * Math.sin(turn)}
          cy={26 - RADIUS * Math.cos(turn)}
          r={2}
          fill={colors.primary}
        />
      </Svg>
      <Text variant="number-12">{fill}%</Text>
    </Box>
  )
}
