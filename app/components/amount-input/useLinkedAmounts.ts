import { useEffect, useEffectEvent, useRef, useState } from 'react'

import {
  type AmountPair,
  type AmountSide,
  editAmounts,
} from '@/components/money-format/typed-amount'

type Options = {
  /** Local units per dollar. What is typed before it is known is converted as soon as it is. */
  rate?: number | string
  onChange?: (amounts: AmountPair) => void
  start?: { local: string; dollar: string }
  /** Writes the amount that follows with two decimals. */
  hasCents?: boolean
}

/** The texts of a local and a dollar field, of which one follows the other. */
export function useLinkedAmounts({
  rate,
  onChange,
  start = { local: '', dollar: '' },
  hasCents = false,
}: Options) {
  const [texts, setTexts] = useState(start)
  const lastSide = useRef<AmountSide>(undefined)
  // On a slow phone the next key comes before the field shows the text of the last.
  const lastTyped = useRef('')

  const edit = (side: AmountSide, typed: string) => {
    const before = [texts[side], lastTyped.current]
    const result = editAmounts({ side, typed, before, hasCents }, rate)
    lastTyped.current = typed
    if (!result) return
    lastSide.current = side
    setTexts(result.texts)
    onChange?.(result.amounts)
  }

  const convertAgain = useEffectEvent(() => {
    const side = lastSide.current
    if (side) edit(side, texts[side])
  })
  useEffect(() => convertAgain(), [rate])

  return { texts, edit }
}
