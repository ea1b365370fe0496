import { countriesData as callingCodes } from './calling-codes'

export type CountryInfo = {
  nameEn: string
  nameLocal: string
  code: string
  currencyCode: string
  currencyNameEn: string
  tinType: string
  tinName: string
  callingCode: string
  region: string
  flag: string
}

export const countriesData = callingCodes.map((row): CountryInfo => ({
  nameEn: row.countryNameEn,
  nameLocal: row.countryNameLocal,
  code: row.countryCode,
  currencyCode: row.currencyCode,
  currencyNameEn: row.currencyNameEn,
  tinType: row.tinType,
  tinName: row.tinName,
  callingCode: row.countryCallingCode,
  region: row.region,
  flag: row.flag,
}))

type CountryMap = Partial<Record<string, CountryInfo>>

/** By the two letters of the country in lower case. */
export const countryDataMap: CountryMap = Object.fromEntries(
  countriesData.map((country) => [country.code.toLowerCase(), country]),
)

/** By currency; of several countries that share one, the last: "USD" gives islands, not the US. */
export const currencyDataMap: CountryMap = Object.fromEntries(
  countriesData.map((country) => [country.currencyCode, country]),
)

export const countryDataByCurrencyMap = currencyDataMap
