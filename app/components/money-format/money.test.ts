import {
  formatAmount,
  formatCurrency,
  formatCurrencyAverage,
  getUserDefaultCountry,
  getUserDefaultCurrency,
} from './money'
import { round, roundCurrency } from './round'

test.each([
  ['USD', 1234.5, '$1,234.5'],
  ['usd', 0.456, '$0.46'],
  ['USD', -5, '-$5'],
  ['NGN', 5000, '₦5,000'],
  ['UGX', 1234.5, 'USh 1,235'],
  ['USDT', 1234.5, '1,234.5 USDT'],
  ['NGN', NaN, '-'],
])('%s %d is written %s', (currency, amount, text) => {
  expect(formatCurrency(currency, amount).replace(/\s/g, ' ')).toBe(text)
})

test.each([
  [0, '0.00'],
  ['0', '0'],
  [-1234.567, '-1,234.57'],
])('the amount %p is written %s', (amount, text) => {
  expect(formatAmount(amount)).toBe(text)
})

test('a German phone writes amounts like any other', () => {
  const format = jest.spyOn(Number.prototype, 'toLocaleString')
  format.mockImplementation(function (this: number, locale = 'de', options) {
    return new Intl.NumberFormat(locale, options).format(this)
  })
  expect(formatAmount(1234.5)).toBe('1,234.5')
  format.mockRestore()
})

test.each([
  ['USD', 9999, '$9,999'],
  ['USD', 9999.01, '$9.999k'],
  ['NGN', 1234567.891, '₦1.235m'],
  ['USD', 999999.6, '$1m'],
  ['USDC', -12345.678, '-12,345.68'],
  ['USD', undefined, '...'],
])('%s %p is shortened to %s', (currency, amount, text) => {
  expect(formatCurrencyAverage(currency, amount)).toBe(text)
})

test.each([
  [round, 2.345, 2.35],
  [round, 1.005, 1],
  [round, -0.125, -0.12],
  [roundCurrency, 0.29, 0.29],
  [roundCurrency, 1.239, 1.23],
  [roundCurrency, -1.231, -1.24],
])('%p of %d is %d', (calculate, value, rounded) => {
  expect(calculate(value)).toBe(rounded)
})

test.each([
  ['KE', 'KES'],
  ['FR', 'USD'],
  [undefined, 'USD'],
])('the currency of a user in %s is %s', (country, currency) => {
  expect(getUserDefaultCurrency(country)).toBe(currency)
})

test('a calling code that countries share gives the first of them', () => {
  expect(getUserDefaultCountry('+1')?.code).toBe('CA')
  expect(getUserDefaultCountry()).toBeUndefined()
})
