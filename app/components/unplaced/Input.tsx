import type { ComponentProps, ComponentType } from 'react'

import { CallingCode } from '@/components/kova-input/CallingCode'
import { KovaInput } from '@/components/kova-input/KovaInput'
import { type CountryCallingInfo, countriesData } from '@/services/country-data/calling-codes'

type Field = Omit<
  ComponentProps<typeof KovaInput>,
  | 'hasErrors'
  | 'usePlaceholder'
  | 'leftContent'
  | 'leftText'
  | 'includePhoneCountryCode'
  | 'selectableLeftContent'
  | 'getCountry'
  | 'hasIcon'
  | 'Icon'
  | 'style'
>

type InputProps = Field & {
  hasError?: boolean
  /** Shows the placeholder while the field is empty and has the focus. */
  hasPlaceholder?: boolean
  containerStyle?: ComponentProps<typeof KovaInput>['style']
  /** At the right end of an "icon-input", where it opens the list of countries. */
  Icon?: ComponentType
  /** The sign before a "currency". */
  leftText?: string
  /** The code that a "phone" begins with, as "+234". */
  countryCallingCode?: string
} & (
    | {
        inputType: 'phone'
        /** Called with the digits of the first country's code, and of each chosen one's. */
        getCountryCallingCode: (code: string) => void
      }
    | {
        inputType?: 'regular' | 'currency' | 'icon-input'
        getCountryCallingCode?: (code: string) => void
      }
  )

export function Input({
  label,
  hasError = false,
  hasPlaceholder = false,
  containerStyle,
  Icon,
  inputType,
  leftText = '₦',
  countryCallingCode,
  getCountryCallingCode,
  ...props
}: InputProps) {
  const handleCountry = ({ countryCallingCode: code }: CountryCallingInfo) =>
    getCountryCallingCode?.(code)

  return (
    <KovaInput
      label={label || 'Email'}
      hasErrors={hasError}
      usePlaceholder={hasPlaceholder}
      leftContent={inputType === 'currency' ? leftText : undefined}
      includePhoneCountryCode={inputType === 'phone'}
      selectableLeftContent={knownCode(countryCallingCode)}
      getCountry={handleCountry}
      hasIcon={inputType === 'icon-input'}
      Icon={Icon && <CallingCode callingCode="234" Icon={Icon} onChange={handleCountry} />}
      style={containerStyle}
      {...props}
    />
  )
}

function knownCode(code = '') {
  const digits = code.replace('+', '').trim()
  return countriesData.some((row) => row.countryCallingCode === digits) ? digits : '234'
}
