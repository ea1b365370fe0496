import { currencies, supportedCountries } from '@/api/money/supported'
import { countriesData, countryDataMap } from '@/services/country-data/countries'
import { formatInput } from '@/services/format-amount'

import { round } from './round'

// Shown amounts

/** In the style of the currency's country; "-" for an amount that nobody knows. */
export function formatCurrency(currency: string, amount: number) {
  if (!Number.isFinite(amount)) return '-'
  // The formatter throws on tokens such as "USDT".
  if (!/^[a-z]{3}$/i.test(currency)) return formatCryptoCurrency(currency, amount)

  const region = convertCurrencyToCountryAlphaCode2(currency) ?? 'US'
  return amount.toLocaleString(`en-${region}`, {
    style: 'currency',
    currency,
    minimumFractionDigits: 0,
  })
}

export const formatCryptoCurrency = (currency: string, amount: number) =>
  `${formatAmount(amount)} ${currency}`

/** Alike on every phone: in a German style ₦1.500 would stand beside ₦1,500. */
export const formatAmount = (amount: number | string) =>
  amount === 0 ? '0.00' : Number(amount).toLocaleString('en', { maximumFractionDigits: 2 })

const UNITS = [
  [1e12, 't'],
  [1e9, 'b'],
  [1e6, 'm'],
  [1e3, 'k'],
] as const

/** Short enough for a card: "$12.346k". Dots stand for an amount that has not arrived. */
export function formatCurrencyAverage(currency: string, amount = NaN) {
  const value = round(amount)
  if (Number.isNaN(value)) return '...'

  // 999,999.6 is no "1,000k".
  const fits = ([unit]: (typeof UNITS)[number]) => round((value / unit) * 1000, 3) >= 1000
  const [size, letter] = (amount > 9999 && UNITS.find(fits)) || [1, '']
  const digits = formatInput(String(round(Math.abs(value) / size, 3)))
  return `${value < 0 ? '-' : ''}${currencies[currency]?.symbol ?? ''}${digits}${letter}`
}

// Typed amounts

export const removeDuplicateDecimal = (characters: string[]) =>
  characters.filter((character, at) => character !== '.' || characters.indexOf('.') === at)

/** A typed amount without its groups, for `Number`. */
export const parseAmount = (text: string) =>
  removeDuplicateDecimal(text.split(''))
    .join('')
    .replace(/[\s,-]/g, '')

/**
 * A parsed amount as its field shows it while the user goes on typing: "," for groups and "." for
 * decimals on every device, because `parseAmount` reads it back.
 */
export function formatInputAmount(text: string) {
  if (text === '.') return text
  const decimals = text.split('.')[1] ?? ''
  const amount = decimals.length > 3 ? String(round(Number(text), 3)) : text
  return formatInput(`0${amount}`.replace(/^0+(?=\d)/, ''))
}

// The user's country

export const getUserCountry = (code?: string | null) =>
  (code && supportedCountries.includes(code) && countryDataMap[code.toLowerCase()]) || null

export const getUserDefaultCurrency = (code?: string | null, fallback = 'USD') =>
  getUserCountry(code)?.currencyCode || fallback

/** By a calling code with its "+"; the first country of the table where several share one. */
export const getUserDefaultCountry = (callingCode?: string | null) =>
  countriesData.find((country) => country.callingCode === callingCode?.slice(1))

export const convertCurrencyToCountryAlphaCode2 = (currency: string) =>
  currency.toUpperCase() === 'USD'
    ? 'US'
    : countriesData.find(({ currencyCode }) => currencyCode === currency)?.code
