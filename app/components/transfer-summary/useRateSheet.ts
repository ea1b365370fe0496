import { useState } from 'react'

import { useAllRates } from '@/api/money/rates'
import { useSheetExit } from '@/components/sheet-exit/useSheetExit'

type Currency = { currency: string; currencySymbol: string }

/** The sheet with the rates of the currency that was tapped, from which the user goes on with it. */
export function useRateSheet(onAccept: (currency: Currency) => void) {
  const { rates, ...query } = useAllRates()
  const [chosen, setChosen] = useState<Currency>()
  const rate = rates.find(({ symbol }) => symbol === chosen?.currency)
  const sheet = useSheetExit()

  return {
    query,
    open: ({ currency, currencySymbol }: Currency) => {
      setChosen({ currency, currencySymbol })
      sheet.open()
    },
    /** For `NewExchangeRateModal`. */
    props: {
      ...chosen,
      buyRate: rate?.buyRate,
      sellRate: rate?.sellRate,
      isVisible: sheet.isOpen,
      toggleVisibility: sheet.close,
      onDismiss: sheet.props.onDismiss,
      onPress: () => chosen && sheet.exit(() => onAccept(chosen)),
    },
  }
}
