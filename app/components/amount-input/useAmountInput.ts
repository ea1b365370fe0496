import { useState } from 'react'

import { round } from '@/components/money-format/round'
import type { AmountPair, AmountSide } from '@/components/money-format/typed-amount'
import { formatInput } from '@/services/format-amount'

import { useLinkedAmounts } from './useLinkedAmounts'

export type AmountInputOptions = {
  /** Empty until it is loaded, and not needed for dollars alone. */
  rate?: { buyRate?: number; sellRate?: number }
  /** "funding", or any other for the selling rate. */
  transactionType?: string
  currencySymbol?: string
  /** Which currency is typed at first. */
  firstSide?: AmountSide
  /** Leaves out the local currency. */
  useOnlyUSD?: boolean
  /** What the field begins with. */
  defaultValue?: { [side in keyof AmountPair]?: number | string }
  onChange: (amounts: AmountPair) => void
}

export function useAmountInput({
  rate,
  transactionType,
  currencySymbol = '$',
  firstSide = 'local',
  useOnlyUSD = false,
  defaultValue,
  onChange,
}: AmountInputOptions) {
  const [side, setSide] = useState<AmountSide>(useOnlyUSD ? 'dollar' : firstSide)
  const { texts, edit } = useLinkedAmounts({
    rate: transactionType === 'funding' ? rate?.buyRate : rate?.sellRate,
    start: {
      local: startText(defaultValue?.localAmount),
      dollar: startText(defaultValue?.dollarAmount),
    },
    onChange,
  })
  const other = side === 'local' ? 'dollar' : 'local'
  const symbols = { local: currencySymbol, dollar: '$' }

  return {
    currentEditingAmount: side,
    amount: texts[side],
    symbol: symbols[side],
    nonEditingAmount: texts[other] === '.' ? '0' : texts[other] || '0.00',
    currencySymbolToShow: symbols[other],
    swapEditingAmount: () => setSide(other),
    onChangeAmount: (text: string) => {
      // What is pasted as "-50" is no 50.
      if (!text.includes('-')) edit(side, text)
    },
  }
}

function startText(amount?: number | string) {
  const cents = round(Number(amount) || 0)
  return cents ? formatInput(String(cents)) : ''
}
