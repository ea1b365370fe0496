import { currencies, supportedCurrencies } from '@/api/money/supported'

/** What a new card is charged to verify it, in units of the currency. No card pays in coins. */
export const authorizationCharges: Partial<Record<string, number>> = Object.fromEntries(
  supportedCurrencies.map((code) => [code, currencies[code]?.cardCharge ?? 0]),
)
