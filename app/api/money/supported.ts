/** The countries whose own currency the app can show. */
export const supportedCountries = ['NG', 'GH', 'KE', 'UG', 'GB', 'US']

type Currency = {
  /** Stands before short amounts. */
  symbol: string
  /** The name of its icon. */
  flag: 'ghana' | 'kenya' | 'uganda' | 'nigeria' | 'united-states' | 'euros' | 'united-kingdom'
  /** What a new card is charged to verify it, in units of the currency. The wallet gets it. */
  cardCharge: number
}

/** All that the app itself knows of a currency: a new one needs a row here. Coins have none. */
export const currencies: Partial<Record<string, Currency>> = {
  GHS: { symbol: 'GH₵', flag: 'ghana', cardCharge: 10 },
  KES: { symbol: 'Ksh', flag: 'kenya', cardCharge: 100 },
  UGX: { symbol: 'USh', flag: 'uganda', cardCharge: 2000 },
  NGN: { symbol: '₦', flag: 'nigeria', cardCharge: 100 },
  USD: { symbol: '$', flag: 'united-states', cardCharge: 1 },
  EUR: { symbol: '€', flag: 'euros', cardCharge: 1 },
  GBP: { symbol: '£', flag: 'united-kingdom', cardCharge: 1 },
}

export const supportedCurrencies = ['USDT', 'USDC', 'BUSD', 'DAI', ...Object.keys(currencies)]
