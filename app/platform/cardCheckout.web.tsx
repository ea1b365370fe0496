import axios from 'axios'
import { StyleSheet, Text, View } from 'react-native'

import { colors, spacing, textVariants } from '@/components/theme/tokens'
import { typeface } from '@/components/theme/typeface'
import { PanelButton } from '@/platform/PanelButton'

import type { CardCheckout as Native } from './cardCheckout'

export const CardCheckout: typeof Native = ({ publicKey, amount, currency, onResult }) => {
  // The stand-in server gives the address that takes the payment as its key.
  const pay = () =>
    axios.post(publicKey, { choice: 'successful' }).then(
      () => onResult('finished'),
      () => onResult('aborted'),
    )

  return (
    <View style={styles.panel}>
      <Text style={styles.amount}>
        {currency} {amount.toLocaleString('en', { minimumFractionDigits: 2 })}
      </Text>
      <PanelButton text="Pay" onPress={pay} />
      <PanelButton text="Cancel" look="secondary" onPress={() => onResult('cancelled')} />
      <PanelButton text="Close" look="plain" onPress={() => onResult('aborted')} />
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { padding: spacing.m, gap: spacing.s },
  amount: {
    ...typeface(textVariants['header-h1-24-bold']),
    color: colors['neutral-dark-mode'],
    textAlign: 'center',
    marginVertical: spacing.m,
  },
})
