import { countriesData } from '@/services/country-data/calling-codes'
import {
  type CountryInfo,
  countryDataMap,
  currencyDataMap,
} from '@/services/country-data/countries'

import { CountrySheet } from './CountrySheet'

type Props = {
  modal: boolean
  toggleModal: () => void
  selectedCountry?: CountryInfo
  onCountryCodeChange: (country: CountryInfo) => void
  /** Only the countries of these currencies. */
  selectableCurrencies?: string[]
}

export function CountryCodes({
  modal,
  toggleModal,
  selectedCountry,
  onCountryCodeChange,
  selectableCurrencies,
}: Props) {
  const codes = selectableCurrencies?.map((currency) => currencyDataMap[currency]?.code)

  return (
    <CountrySheet
      isOpen={modal}
      onClose={toggleModal}
      countries={
        codes
          ? countriesData.filter(({ countryCode }) => codes.includes(countryCode))
          : countriesData
      }
      selected={countriesData.find(({ countryCode }) => countryCode === selectedCountry?.code)}
      isSortedByName
      describe={(country) =>
        `${country.flag}  ${country.countryNameEn} +${country.countryCallingCode}`
      }
      onSelect={({ countryCode }) => {
        const country = countryDataMap[countryCode.toLowerCase()]
        if (country) onCountryCodeChange(country)
        toggleModal()
      }}
    />
  )
}
