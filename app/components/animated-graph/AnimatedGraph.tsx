import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import type { PlanReturnPoint } from '@/api/types/plans'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors, radii } from '@/components/theme/tokens'
import { KINDS_WITH_WEEKS } from '@/services/vocabulary/plan-kinds'

import { Graph } from './Graph'

/** In days. A month has four weeks here. */
const RANGES = { '1W': 7, '1M': 28, '3M': 84, '6M': 168, All: Infinity }
type Range = keyof typeof RANGES

type Props = {
  /** Oldest first, and at least one. */
  returnsData: PlanReturnPoint[]
  planType: string
}

/** What a plan was worth, up to its latest point. */
export function AnimatedGraph({ returnsData, planType }: Props) {
  const [range, setRange] = useState<Range>('1M')
  const ranges = (Object.keys(RANGES) as Range[]).filter(
    (name) => name !== '1W' || KINDS_WITH_WEEKS.includes(planType.toLowerCase()),
  )

  return (
    <Box bg="text-dark" borderRadius="xl" px={4} pt={20} pb={12} overflow="hidden">
      {/* A new curve begins with a cursor of its own. */}
      <Graph key={range} points={pointsWithin(returnsData, RANGES[range])} />
      <Box
        role="tablist"
        flexDirection="row"
        mx={12}
        mt="m"
        p={4}
        borderRadius="m"
        bg={{ custom: '#FFFFFF1A' }}
      >
        {ranges.map((name) => (
          <Touchable
            key={name}
            role="tab"
            aria-selected={name === range}
            hitSlop={{ top: 4, bottom: 4 }}
            style={[styles.tab, name === range && styles.chosen]}
            onPress={() => setRange(name)}
          >
            <Text variant="button-14-medium" color={name === range ? 'primary' : 'white'}>
              {name}
            </Text>
          </Touchable>
        ))}
      </Box>
    </Box>
  )
}

function pointsWithin(returns: PlanReturnPoint[], days: number) {
  const latest = dayjs(returns.at(-1)?.createdAt).valueOf()

  return returns
    .map((point) => ({
      date: dayjs(point.createdAt).valueOf(),
      balance: Number(point.balance),
      returns: Number(point.return),
    }))
    .filter(({ date }) => Math.abs(latest - date) <= days * 86_400_000)
}

const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', paddingVertical: 8, borderRadius: radii.s },
  chosen: { backgroundColor: colors.white },
})
