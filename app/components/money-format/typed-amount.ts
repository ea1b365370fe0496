import { formatInputAmount, parseAmount } from './money'
import { round } from './round'

export type AmountPair = { localAmount: number; dollarAmount: number }
export type AmountSide = 'local' | 'dollar'

type Edit = {
  side: AmountSide
  typed: string
  /** What the field may have held before: the text shown, and what was typed last. */
  before: string[]
  /** Writes the converted amount with two decimals. */
  hasCents?: boolean
}

/** At most three decimals, so that the number reported is the one shown. */
const AMOUNT = /^\d*\.?\d{0,3}$/

/**
 * For two fields tied by a rate, in local units per dollar: the text and the number of both after an
 * edit of one. The text of an empty field and of a converted 0 is "". Gives nothing when the edit is
 * refused: then both fields keep what they have, and nothing is reported.
 */
export function editAmounts(
  { side, typed, before, hasCents = false }: Edit,
  rate?: number | string,
) {
  const text = parseAmount(markDecimals(typed, before))
  if (!AMOUNT.test(text)) return undefined

  const amount = text === '.' ? 0 : Number(text)
  const converted = convert(amount, side, Number(rate))
  if (Math.max(amount, converted) >= Number.MAX_SAFE_INTEGER) return undefined

  const own = text && formatInputAmount(text)
  const convertedText = hasCents ? converted.toFixed(2) : String(converted)
  const other = converted === 0 ? '' : formatInputAmount(convertedText)
  const amounts: AmountPair =
    side === 'local'
      ? { localAmount: amount, dollarAmount: converted }
      : { localAmount: converted, dollarAmount: amount }
  const texts = side === 'local' ? { local: own, dollar: other } : { local: other, dollar: own }
  return { amounts, texts }
}

/** Without a rate the other side is 0; what the user typed still counts. */
function convert(amount: number, side: AmountSide, rate: number) {
  if (!(rate > 0)) return 0
  return round(side === 'local' ? amount / rate : amount * rate)
}

/**
 * Turns a "," into a point where the user means one. Those that the field wrote itself part groups,
 * also while a deletion leaves "1,23" of "1,234".
 */
function markDecimals(typed: string, before: string[]) {
  const changes = before.map((text) => findChange(text, typed))
  const key = changes.find(({ start, end, replaced }) => end - start < (replaced > 0 ? 1 : 2))
  if (key) {
    // Keyboards of some countries have "," in place of the point.
    const isPoint = typed.slice(key.start, key.end) === ',' && hasDecimalComma()
    return isPoint ? `${typed.slice(0, key.start)}.${typed.slice(key.end)}` : typed
  }
  const isInserted = changes.some(
    ({ start, end, replaced }) => replaced === 0 && !/[,.]/.test(typed.slice(start, end)),
  )
  return isInserted ? typed : markPastedDecimals(typed.trim())
}

/** The part of `typed` that is new, and how many characters of `text` made way for it. */
function findChange(text: string, typed: string) {
  let start = 0
  while (start < typed.length && typed[start] === text[start]) start++
  let end = typed.length
  let replaced = text.length - start
  while (end > start && replaced > 0 && typed[end - 1] === text[start + replaced - 1]) {
    end--
    replaced--
  }
  return { start, end, replaced }
}

/** "12,50" and "1.234,50" have decimals wherever they come from, "1,234" has not. */
function markPastedDecimals(text: string) {
  if (hasDecimalComma() && /^\d{1,3}(\.\d{3})+$/.test(text)) return text.replaceAll('.', '')

  const [, whole = '', decimals] = /^(.*),([^,.]*)$/.exec(text) ?? []
  if (decimals === undefined || (decimals.length === 3 && !whole.includes('.'))) return text
  return `${whole.replaceAll('.', '')}.${decimals}`
}

const hasDecimalComma = () => (0.1).toLocaleString().includes(',')
