import { type Ref, useState } from 'react'
import type { TextInput } from 'react-native'

import { FramedField, type FramedFieldProps } from '@/components/field/FramedField'
import {
  type CountryInfo,
  countryDataMap,
  currencyDataMap,
} from '@/services/country-data/countries'
import { useToggle } from '@/services/useToggle'

import { CountryButton } from './CountryButton'
import { CountryCodes } from './CountryCodes'

type Props = Omit<FramedFieldProps, 'before' | 'after'> & {
  refs?: Ref<TextInput>
  /** Of the country to begin with: two letters in lower case. */
  countryCode?: string
  /** Gives the country to begin with where `countryCode` does not. */
  currency?: string
  /** Called with each country that the user chooses, not with the first. */
  onCountryCodeChange?: (country: CountryInfo) => void
  selectableCurrencies?: string[]
  disableCountrySelect?: boolean
}

export function PhoneInput({
  ref,
  refs,
  countryCode = '',
  currency,
  onCountryCodeChange,
  selectableCurrencies,
  disableCountrySelect = false,
  ...props
}: Props) {
  const [isOpen, { on, off }] = useToggle()
  const [country, setCountry] = useState(
    countryDataMap[countryCode] ?? currencyDataMap[currency || 'NGN'],
  )

  return (
    <>
      <FramedField
        keyboardType="number-pad"
        {...props}
        ref={refs ?? ref}
        before={
          <CountryButton
            flag={country?.flag ?? ''}
            callingCode={country?.callingCode ?? ''}
            disabled={disableCountrySelect}
            onPress={on}
          />
        }
      />
      <CountryCodes
        modal={isOpen}
        toggleModal={off}
        selectedCountry={country}
        selectableCurrencies={selectableCurrencies}
        onCountryCodeChange={(chosen) => {
          onCountryCodeChange?.(chosen)
          setCountry(chosen)
        }}
      />
    </>
  )
}
