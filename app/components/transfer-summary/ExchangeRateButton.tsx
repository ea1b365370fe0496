import { useToggle } from '@/api/app-hooks/useToggle'
import { Box, Divider } from '@/components/primitives'

import { NewExchangeRateModal } from './NewExchangeRateModal'
import { RatePill } from './RatePill'

type Props = {
  /** Empty until it is loaded. */
  rate: { buyRate?: number; sellRate?: number }
  /** "funding", or any other for the selling rate. */
  transactionType?: string
  currency?: string
  currencySymbol?: string
}

/** The rate under an amount. A currency that is bought and sold at one price needs no explanation. */
export function ExchangeRateButton({
  rate,
  transactionType,
  currency,
  currencySymbol = '',
}: Props) {
  const [isOpen, { on, off }] = useToggle()
  const { buyRate, sellRate } = rate
  if (buyRate === sellRate) return null

  return (
    <>
      <Box flexDirection="row" alignItems="center">
        <Divider flex={1} alignSelf="center" />
        <RatePill
          text={`$ = ${currencySymbol}${transactionType === 'funding' ? buyRate : sellRate}`}
          onShowRates={on}
        />
        <Divider flex={1} alignSelf="center" />
      </Box>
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
