/** The countries whose own currency the app can show. */
export const supportedCountries = ['NG', 'GH', 'KE', 'UG', 'GB', 'US']

export const supportedCurrencies = [
  'USDT',
  'USDC',
  'BUSD',
  'DAI',
  'GHS',
  'KES',
  'UGX',
  'NGN',
  'USD',
  'EUR',
  'GBP',
]
