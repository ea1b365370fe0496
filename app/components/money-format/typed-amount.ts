import { formatInputAmount, parseAmount } from './money'
import { round } from './round'

export type AmountPair = { localAmount: number; dollarAmount: number }

/** At most three decimals, so that the number reported is the one shown. */
const AMOUNT = /^\d*\.?\d{0,3}$/

/**
 * For a field that is tied to another by a rate, in local units per dollar: the text and the number
 * of both after an edit. The text of an empty field and of a converted 0 is "". Gives nothing when
 * the edit is refused: then both fields keep what they have, and nothing is reported.
 */
export function editAmounts(typed: string, side: 'local' | 'dollar', rate?: number | string) {
  const text = parseAmount(typed)
  if (!AMOUNT.test(text)) return undefined

  const amount = text === '.' ? 0 : Number(text)
  const converted = convert(amount, side, Number(rate))
  if (Math.max(amount, converted) >= Number.MAX_SAFE_INTEGER) return undefined

  const own = text && formatInputAmount(text)
  const other = converted === 0 ? '' : formatInputAmount(String(converted))
  const amounts: AmountPair =
    side === 'local'
      ? { localAmount: amount, dollarAmount: converted }
      : { localAmount: converted, dollarAmount: amount }
  const texts = side === 'local' ? { local: own, dollar: other } : { local: other, dollar: own }
  return { amounts, texts }
}

/** Without a rate the other side is 0; what the user typed still counts. */
function convert(amount: number, side: 'local' | 'dollar', rate: number) {
  if (!(rate > 0)) return 0
  return round(side === 'local' ? amount / rate : amount * rate)
}
