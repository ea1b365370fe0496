import { StyleSheet } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'

import { LiveText, useAmountWidth } from '@/components/chart/LiveText'
import { Box, Circle, Text } from '@/components/primitives'
import { colors, textVariants } from '@/components/theme/tokens'

type Props = {
  /** Of the point under the cursor, among the texts below. */
  index: SharedValue<number>
  dates: string[]
  balances: string[]
  investments: string[]
  returns: string[]
}

export const GraphHeader = ({ index, dates, balances, investments, returns }: Props) => (
  <>
    <LiveText aria-label="Balance" index={index} texts={balances} style={styles.balance} />
    <LiveText aria-label="Date" index={index} texts={dates} style={styles.date} />
    <Box flexDirection="row" flexWrap="wrap" justifyContent="center" cg="m" mt={12} mb={20}>
      <Legend color="#fff" label="Investments" index={index} texts={investments} />
      <Legend color="#22D8E2" label="Returns" index={index} texts={returns} />
    </Box>
  </>
)

type LegendProps = { color: string; label: string; index: SharedValue<number>; texts: string[] }

const Legend = ({ color, label, index, texts }: LegendProps) => {
  const width = useAmountWidth(texts, 15)

  return (
    <Box flexDirection="row" alignItems="center" gap={6}>
      <Circle size={8} bg={{ custom: color }} />
      <Text variant="body-13-regular" color="white">
        {label}
      </Text>
      <Circle size={3} bg="white" />
      <LiveText aria-label={label} index={index} texts={texts} style={[styles.amount, { width }]} />
    </Box>
  )
}

const styles = StyleSheet.create({
  balance: { ...textVariants['header-display-32-reg'], color: colors.white, textAlign: 'center' },
  date: { ...textVariants['body-13-regular'], color: colors.white, textAlign: 'center' },
  amount: { ...textVariants['num-reg-15'], color: colors.white },
})
