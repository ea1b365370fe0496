import { formatInputAmount, parseAmount } from './money'
import { round } from './round'

export type AmountPair = { localAmount: number; dollarAmount: number }
export type AmountSide = 'local' | 'dollar'

/**
 * What a field holds. `marked` has "," between groups and "." before decimals, wherever `text` differs,
 * and "·" for a point that may turn out to part groups.
 */
export type FieldText = { text: string; marked: string }

type Edit = {
  side: AmountSide
  /** As `markDecimals` gives it. */
  marked: string
  /** Writes the converted amount with two decimals. */
  hasCents?: boolean
}

export const unmark = (marked: string) => marked.replaceAll('·', '.')

/** At most three decimals, so that the number reported is the one shown. */
const AMOUNT = /^\d*\.?\d{0,3}$/

/**
 * For two fields tied by a rate, in local units per dollar: the text and the number of both after an
 * edit of one. The texts are marked; that of an empty field and of a converted 0 is "". Gives nothing
 * when the edit is refused: then both fields keep what they have, and nothing is reported.
 */
export function editAmounts({ side, marked, hasCents = false }: Edit, rate?: number | string) {
  const text = parseAmount(unmark(marked))
  if (!AMOUNT.test(text)) return undefined

  const amount = text === '.' ? 0 : Number(text)
  const converted = convert(amount, side, Number(rate))
  if (Math.max(amount, converted) >= Number.MAX_SAFE_INTEGER) return undefined

  const [point = '.'] = /[.·]/.exec(marked) ?? []
  const own = text && formatInputAmount(text).replace('.', point)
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
 * What was typed, with "," between groups and "." before decimals. Some keyboards have only a "," for
 * both. `before` lists what the field may have held: on a slow phone a key comes before the field
 * shows what became of the last.
 */
export function markDecimals(typed: string, before: FieldText[]) {
  const changes = before.map((field) => findChange(field, typed))
  const { head, added, tail } = changes.reduce((least, next) =>
    next.size < least.size ? next : least,
  )
  // One character is a key, whatever it replaces; more of them are a paste.
  if (added.length > 1 && /[,.]/.test(added)) return markPastedDecimals(typed)
  const key = hasDecimalComma() ? added.replace('.', '·').replace(',', '.') : added
  return settlePoints(head + key + tail)
}

/** A second point after three digits tells what the first one was. */
const settlePoints = (marked: string) =>
  marked.replace(
    /([1-9][\d,]*)([.·])(\d{3})([.·])/,
    (text, whole, first: string, digits, second: string) => {
      if (first !== second) return `${whole},${digits}.`
      // No number has two decimal commas: one of them was hit by mistake.
      return first === '.' ? text : `${whole},${digits},`
    },
  )

/** What is new in `typed`, between the marked parts that stayed. */
function findChange({ text, marked }: FieldText, typed: string) {
  const shorter = Math.min(text.length, typed.length)
  let start = 0
  while (start < shorter && typed[start] === text[start]) start++
  let kept = 0
  while (kept < shorter - start && typed.at(-1 - kept) === text.at(-1 - kept)) kept++

  const added = typed.slice(start, typed.length - kept)
  return {
    head: marked.slice(0, start),
    added,
    tail: marked.slice(marked.length - kept),
    // A field that held the same text would not have reported it.
    size: added.length + text.length - start - kept || Infinity,
  }
}

/** "12,50", "0,500" and "1.234,50" have decimals wherever they come from, "1,234" has not. */
function markPastedDecimals(text: string) {
  const hasPointGroups = /^\s*[1-9]\d{0,2}(\.\d{3})+\s*$/.test(text)
  if (hasPointGroups && hasDecimalComma()) return text.replaceAll('.', ',')

  const [, whole = '', decimals] = /^(.*),([^,.]*)$/.exec(text) ?? []
  const isGroup = decimals?.trim().length === 3 && /[1-9]/.test(whole) && !whole.includes('.')
  if (decimals === undefined || isGroup) return text
  return `${whole.replaceAll('.', ',')}.${decimals}`
}

const hasDecimalComma = () => (0.1).toLocaleString().includes(',')
