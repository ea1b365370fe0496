import { formatPlanValue } from '@/services/format-amount'

type Amount = number | string

/** "-" for a balance that is not known. */
export function renderBalance(isVisible: boolean, value?: Amount | null) {
  if (!isVisible) return '**********'
  return value === null ? '-' : formatPlanValue(value)
}

/** The balance after money went out of a plan ("debit-plan") or, for any other type, in. */
export function updateBalance({
  updateType,
  balance,
  amount,
}: {
  updateType: string
  balance: Amount
  amount: Amount
}) {
  const change = updateType === 'debit-plan' ? -Number(amount) : Number(amount)
  return Number(balance) + change
}

export function calculatePercentage({
  wholeValue,
  percentageValue,
  toBeCalculated,
}: {
  wholeValue: number
  /** The part when its percentage is asked for, else the percentage. */
  percentageValue: number
  toBeCalculated: string
}) {
  if (toBeCalculated === 'percentage') return ((percentageValue * 100) / wholeValue).toFixed(2)
  if (toBeCalculated === 'percentageValue') return ((percentageValue / 100) * wholeValue).toFixed(2)
  return ''
}
