/** The flag or coin of each currency. */
export const CURRENCY_ICON_NAMES: Partial<Record<string, string>> = {
  NGN: 'nigeria',
  GHS: 'ghana',
  KES: 'kenya',
  UGX: 'uganda',
  USD: 'united-states',
  crypto: 'crypto-funding',
  USDT: 'usdt',
  USDC: 'usdc',
  BUSD: 'busd',
  DAI: 'dai',
  EUR: 'euros',
  GBP: 'united-kingdom',
}
