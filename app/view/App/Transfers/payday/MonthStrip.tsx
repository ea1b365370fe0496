import { useRef, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { Icon } from '@/components/icons'
import { Bleed, Box, Circle, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'
import { Gradient } from '@/platform/gradient'
import { AppConstants } from '@/services/config'
import { formatPlanValue } from '@/services/format-amount'
import { generateMonths } from '@/services/vocabulary'

/** What the challenge charges in each month of the year. */
export function MonthStrip() {
  const strip = useRef<ScrollView>(null)
  const [currentMonth] = useState(() => new Date().getMonth())

  return (
    <Bleed horizontal="m">
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.months}
      >
        {generateMonths(0, AppConstants.PAYDAY_STEP).map(({ month, amount, monthIndex }) => (
          <Box
            key={month}
            style={[styles.month, monthIndex === currentMonth ? styles.current : styles.other]}
          >
            <Text variant="header-h2-20-medium">{formatPlanValue(amount)}</Text>
            <Text variant="body-13-regular">{month}</Text>
          </Box>
        ))}
      </ScrollView>
      <Gradient
        colors={['rgba(255, 255, 255, 0)', colors.background]}
        locations={[0, 0.35]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.end}
      >
        <Touchable
          aria-label="Show the last months"
          hitSlop={8}
          onPress={() => strip.current?.scrollToEnd({ animated: true })}
        >
          <Circle size={36} bg="offWhite0003">
            <Icon name="arrow-right" size={12} />
          </Circle>
        </Touchable>
      </Gradient>
    </Bleed>
  )
}

/** Room for the arrow after December, on a ground that fades in. */
const END = 88

const styles = StyleSheet.create({
  months: { gap: 20, paddingLeft: 16, paddingRight: END },
  month: { alignItems: 'center', gap: 2, paddingVertical: 8, borderBottomWidth: 1 },
  current: { borderColor: colors.primary },
  other: { borderColor: 'transparent', opacity: 0.4 },
  end: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: END,
    paddingRight: 16,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
})
