import { StyleSheet } from 'react-native'

import { FieldInput, type FieldInputProps } from '@/components/field/FieldInput'
import { Box, Text } from '@/components/primitives'

export function CurrencyInput({
  currencySymbol = '$',
  style,
  ...props
}: FieldInputProps & { currencySymbol?: string }) {
  return (
    <Box flexDirection="row" alignItems="center" width="100%" height={88}>
      <Text variant="header-h2-20-medium" color="soft-tect" flex={1}>
        {currencySymbol}
      </Text>
      <FieldInput
        inputMode="decimal"
        placeholder="0.00"
        {...props}
        style={[styles.amount, style]}
      />
    </Box>
  )
}

const styles = StyleSheet.create({
  amount: { height: '100%', textAlign: 'right', fontFamily: 'TomatoGrotesk-Medium', fontSize: 20 },
})
