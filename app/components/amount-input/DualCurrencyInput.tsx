import { useToggle } from '@/api/app-hooks/useToggle'
import type { AmountPair } from '@/components/money-format/typed-amount'
import { Box, Divider } from '@/components/primitives'
import { NewExchangeRateModal } from '@/components/transfer-summary/NewExchangeRateModal'
import { RatePill } from '@/components/transfer-summary/RatePill'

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
