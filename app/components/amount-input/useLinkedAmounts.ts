import { useRef, useState } from 'react'

import {
  type AmountPair,
  type AmountSide,
  editAmounts,
} from '@/components/money-format/typed-amount'

type Options = {
  /** Local units per dollar. */
  rate?: number | string
  onChange: (amounts: AmountPair) => void
  start?: { local: string; dollar: string }
}

/** The texts of a local and a dollar field, of which one follows the other. */
export function useLinkedAmounts({ rate, onChange, start = { local: '', dollar: '' } }: Options) {
  const [texts, setTexts] = useState(start)
  // On a slow phone the next key comes before the field shows the text of the last.
  const lastTyped = useRef('')

  const edit = (side: AmountSide, typed: string) => {
    const result = editAmounts({ side, typed, before: [texts[side], lastTyped.current] }, rate)
    lastTyped.current = typed
    if (!result) return
    setTexts(result.texts)
    onChange(result.amounts)
  }

  return { texts, edit }
}
