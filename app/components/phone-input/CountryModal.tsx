import { type CountryCallingInfo, countriesData } from '@/services/country-data/calling-codes'

import { CountrySheet } from './CountrySheet'

type Props = {
  /** Two letters in upper case. */
  countryCode?: string
  isOpen: boolean
  toggleModalVisibily: () => void
  selectCountry: (country: CountryCallingInfo) => void
}

export function CountryModal({ countryCode, isOpen, toggleModalVisibily, selectCountry }: Props) {
  return (
    <CountrySheet
      isOpen={isOpen}
      onClose={toggleModalVisibily}
      countries={countriesData}
      selected={countriesData.find((country) => country.countryCode === countryCode)}
      canSearchCodes
      describe={(country) => `${country.countryNameEn} (+${country.countryCallingCode})`}
      placeholder="search country"
      duration={700}
      onSelect={(country) => {
        toggleModalVisibily()
        selectCountry(country)
      }}
    />
  )
}
