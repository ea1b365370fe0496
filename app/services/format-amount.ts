type Value = number | string | null | undefined
type Performance = { percentChange?: number | string }

const NO_RETURN = { balance: 0, returns: 0, currentEarning: 0, percentChange: 0 }

export function stripInputOffCommas(text: string): string
export function stripInputOffCommas(text?: string | null): string | undefined
export function stripInputOffCommas(text?: string | null) {
  return text?.replaceAll(',', '')
}

/** Groups the whole part of an amount while it is typed; what follows the point stays as it is. */
export function formatInput(text?: string | null) {
  const [whole = '', decimals] = stripInputOffCommas(text ?? '0.00').split('.')
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',')
  return decimals === undefined ? grouped : `${grouped}.${decimals}`
}

/** "$1,234.50", or the bare number without symbol. Whatever is no number counts as 0. */
export function formatPlanValue(value: Value, withSymbol?: true, symbol?: string): string
export function formatPlanValue(value: Value, withSymbol: false): number
export function formatPlanValue(value: Value, withSymbol = true, symbol = '$') {
  const number = Number(value)
  const amount = Number.isFinite(number) ? number : 0
  if (!withSymbol) return amount

  const text = amount.toFixed(2)
  return text.startsWith('-')
    ? `- ${symbol}${formatInput(text.slice(1))}`
    : `${symbol}${formatInput(text)}`
}

/** The latest change of a plan, whose performance is listed with the oldest first. */
export function calculatePlanPercentageInc<Point extends Performance>(returns?: Point[] | null) {
  const latestReturn = returns?.at(-1)
  if (!latestReturn || returns?.length === 1) {
    return { percentageIncrease: '', isPositive: true, latestReturn: NO_RETURN }
  }

  const change = Number(latestReturn.percentChange || 0)
  return { percentageIncrease: change.toFixed(2), isPositive: change >= 0, latestReturn }
}
