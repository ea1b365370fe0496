import { StyleSheet } from 'react-native'
import Animated, { cubicBezier } from 'react-native-reanimated'

import { Box, Text, Touchable } from '@/components/primitives'
import { colors, motion, shadows } from '@/components/theme/tokens'

import { DATE_ITEMS, type Period } from './series'

type Props = { value: Period; onChange: (period: Period) => void }

const SHARE = 100 / DATE_ITEMS.length

export const PeriodTabs = ({ value, onChange }: Props) => (
  <Box role="tablist" flexDirection="row" p={3} borderRadius="xl" bg="offWhite0003">
    <Box style={styles.track}>
      <Animated.View
        style={[styles.pill, slide, { left: `${SHARE * DATE_ITEMS.indexOf(value)}%` }]}
      />
    </Box>
    {DATE_ITEMS.map((period) => (
      <Touchable
        key={period}
        role="tab"
        aria-selected={period === value}
        hitSlop={8}
        style={styles.tab}
        onPress={() => onChange(period)}
      >
        <Text variant="body-12-regular" fontWeight={period === value ? '700' : '400'}>
          {period}
        </Text>
      </Touchable>
    ))}
  </Box>
)

const slide = {
  transitionProperty: 'left',
  transitionDuration: motion.calm,
  transitionTimingFunction: cubicBezier(...motion.ease),
} as const

const styles = StyleSheet.create({
  track: { position: 'absolute', top: 3, bottom: 3, left: 3, right: 3 },
  pill: {
    width: `${SHARE}%`,
    height: '100%',
    borderRadius: 14,
    backgroundColor: colors.background,
    boxShadow: shadows.raised,
  },
  tab: { flex: 1, alignItems: 'center', paddingVertical: 7 },
})
