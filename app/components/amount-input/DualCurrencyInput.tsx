import { StyleSheet } from 'react-native'

import { useToggle } from '@/api/app-hooks/useToggle'
import { FieldInput, type FieldInputProps } from '@/components/field/FieldInput'
import type { AmountPair } from '@/components/money-format/typed-amount'
import { Box, Divider, Text } from '@/components/primitives'
import { NewExchangeRateModal } from '@/components/transfer-summary/NewExchangeRateModal'
import { RatePill } from '@/components/transfer-summary/RatePill'

import { useLinkedAmounts } from './useLinkedAmounts'

type Props = {
  currency: string
  currencySymbol: string
  buyRate?: number | string
  sellRate?: number | string
  /** "funding", or any other for the selling rate. */
  requestType?: string
  handleChange: (amounts: AmountPair) => void
}

/** An amount in two currencies, either of which can be typed. */
export function DualCurrencyInput({
  currency,
  currencySymbol,
  buyRate,
  sellRate,
  requestType,
  handleChange,
}: Props) {
  const [isOpen, { on, off }] = useToggle()
  const rate = requestType === 'funding' ? buyRate : sellRate
  const { texts, edit } = useLinkedAmounts({ rate, onChange: handleChange })

  return (
    <>
      <CurrencyInput
        aria-label={`Amount in ${currency}`}
        autoFocus
        currencySymbol={currencySymbol}
        value={texts.local}
        onChangeText={(text) => edit('local', text)}
      />
      <Divider />
      <Box my={-22} zIndex={1}>
        <RatePill text={`$ = ${currencySymbol} ${rate ?? '–'}`} onShowRates={on} />
      </Box>
      <CurrencyInput
        aria-label="Amount in USD"
        value={texts.dollar}
        onChangeText={(text) => edit('dollar', text)}
      />
      <NewExchangeRateModal
        isVisible={isOpen}
        toggleVisibility={off}
        buyRate={buyRate}
        sellRate={sellRate}
        currency={currency}
        currencySymbol={currencySymbol}
      />
    </>
  )
}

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
