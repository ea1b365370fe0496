import { Box, Divider } from '@/components/primitives'

import { ExplainedRate } from './ExplainedRate'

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
  const { buyRate, sellRate } = rate
  if (buyRate === sellRate) return null
  const usedRate = transactionType === 'funding' ? buyRate : sellRate

  return (
    <Box flexDirection="row" alignItems="center">
      <Divider flex={1} alignSelf="center" />
      <ExplainedRate
        text={`$ = ${currencySymbol}${usedRate ?? '-'}`}
        buyRate={buyRate}
        sellRate={sellRate}
        currency={currency}
        currencySymbol={currencySymbol}
      />
      <Divider flex={1} alignSelf="center" />
    </Box>
  )
}
