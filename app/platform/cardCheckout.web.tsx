import { StyleSheet, Text, View } from 'react-native'

import { colors, spacing, textVariants } from '@/components/theme/tokens'
import { typeface } from '@/components/theme/typeface'
import { PanelButton } from '@/platform/PanelButton'

import type { CardCheckout as Native } from './cardCheckout'

export const CardCheckout: typeof Native = ({ amount, currency, onResult }) => (
  <View style={styles.panel}>
    <Text style={styles.amount}>
      {currency} {amount.toLocaleString('en', { minimumFractionDigits: 2 })}
    </Text>
    <PanelButton text="Pay" onPress={() => onResult('finished')} />
    <PanelButton text="Cancel" look="secondary" onPress={() => onResult('cancelled')} />
    <PanelButton text="Close" look="plain" onPress={() => onResult('aborted')} />
  </View>
)

const styles = StyleSheet.create({
  panel: { padding: spacing.m, gap: spacing.s },
  amount: {
    ...typeface(textVariants['header-h1-24-bold']),
    color: colors['neutral-dark-mode'],
    textAlign: 'center',
    marginVertical: spacing.m,
  },
})
