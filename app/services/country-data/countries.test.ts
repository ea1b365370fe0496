import { countriesData as callingCodes } from './calling-codes'
import { countriesData, countryDataMap, currencyDataMap } from './countries'

test.each([
  ['EUR', 'AD', 'VA'],
  ['GBP', 'GG', 'GB'],
  ['NGN', 'NG', 'NG'],
  ['USD', 'AS', 'UM'],
  ['', 'AQ', 'PS'],
])(
  'of the countries with the currency "%s", %s comes first and %s last',
  (currency, first, last) => {
    expect(countriesData.find(({ currencyCode }) => currencyCode === currency)?.code).toBe(first)
    expect(currencyDataMap[currency]?.code).toBe(last)
  },
)

test.each([
  ['1', 'CA'],
  ['7', 'KZ'],
  ['44', 'GG'],
  ['234', 'NG'],
  ['1876', undefined],
])('the calling code %s is that of %s', (code, country) => {
  expect(callingCodes.find((row) => row.countryCallingCode === code)?.countryCode).toBe(country)
})

test('each country is found by its code, with its flag', () => {
  expect(Object.keys(countryDataMap)).toHaveLength(249)
  expect(countryDataMap.gh).toMatchObject({ nameEn: 'Ghana', callingCode: '233', flag: '🇬🇭' })
})
