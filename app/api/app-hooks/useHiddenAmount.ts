import { formatPlanValue } from '@/services/format-amount'
import { useBalanceVisibility } from '@/services/settings-store'

/** Stands in place of an amount while the user hides balances. */
export const HASH = '.......'

type Options = {
  /** Off, the amount comes back as it was given. */
  plan?: boolean
  currencySign?: string
}

export function useHiddenAmount(
  amount: number | string | null | undefined,
  { plan = true, currencySign }: Options = {},
) {
  if (!useBalanceVisibility()) return HASH
  // Of a plan whose balance is not known.
  if (amount === null) return '-'
  return plan ? formatPlanValue(amount, true, currencySign) : amount
}
