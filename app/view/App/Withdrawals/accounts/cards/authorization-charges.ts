/** What a new card is charged to verify it, in units of the currency. The wallet gets it. */
export const authorizationCharges: Partial<Record<string, number>> = {
  NGN: 100,
  GHS: 10,
  KES: 100,
  UGX: 2000,
  USD: 1,
  EUR: 1,
  GBP: 1,
  USDC: 0,
  USDT: 0,
  BUSD: 0,
  DAI: 0,
}
