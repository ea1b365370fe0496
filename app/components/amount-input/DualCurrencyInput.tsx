import type { AmountPair } from '@/components/money-format/typed-amount'
import { Box, Divider } from '@/components/primitives'
import { ExplainedRate } from '@/components/transfer-summary/ExplainedRate'

import { CurrencyInput } from './CurrencyInput'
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
  const rate = requestType === 'funding' ? buyRate : sellRate
  const { texts, edit } = useLinkedAmounts({ rate, onChange: handleChange })

  return (
    <>
      <CurrencyInput
        aria-label={`Amount in ${currency}`}
        currencySymbol={currencySymbol}
        value={texts.local}
        onChangeText={(text) => edit('local', text)}
      />
      <Divider />
      <Box my={-22} zIndex={1}>
        <ExplainedRate
          text={`$1 = ${currencySymbol}${rate ?? '-'}`}
          buyRate={buyRate}
          sellRate={sellRate}
          currency={currency}
          currencySymbol={currencySymbol}
        />
      </Box>
      <CurrencyInput
        aria-label="Amount in USD"
        autoFocus
        value={texts.dollar}
        onChangeText={(text) => edit('dollar', text)}
      />
    </>
  )
}
