import { type ComponentType, useEffect, useEffectEvent, useState } from 'react'

import { CountryButton } from '@/components/phone-input/CountryButton'
import { CountrySheet } from '@/components/phone-input/CountrySheet'
import { Touchable } from '@/components/primitives'
import { type CountryCallingInfo, countriesData } from '@/services/country-data/calling-codes'
import { useToggle } from '@/services/useToggle'

type Props = {
  /** To begin with. */
  callingCode: string
  /** Opens the sheet in place of the button with the code, whose first country is reported too. */
  Icon?: ComponentType
  onChange?: (country: CountryCallingInfo) => void
}

export function CallingCode({ callingCode, Icon, onChange }: Props) {
  const [isOpen, { on, off }] = useToggle()
  const [country, setCountry] = useState(() => {
    // Some forms hold the code with its "+", others as the server sends it.
    const digits = callingCode.replace('+', '')
    return countriesData.find((row) => row.countryCallingCode === digits)
  })

  const reportFirst = useEffectEvent(() => {
    if (country && !Icon) onChange?.(country)
  })
  useEffect(() => reportFirst(), [])

  return (
    <>
      {Icon ? (
        <Touchable aria-label="Choose a country" hitSlop={10} onPress={on}>
          <Icon />
        </Touchable>
      ) : (
        <CountryButton
          flag={country?.flag}
          callingCode={country?.countryCallingCode}
          onPress={on}
        />
      )}
      <CountrySheet
        isOpen={isOpen}
        onClose={off}
        countries={countriesData}
        selected={country}
        isSortedByName
        describe={(row) => `${row.countryNameEn} [+${row.countryCallingCode}]`}
        onSelect={(chosen) => {
          setCountry(chosen)
          off()
          onChange?.(chosen)
        }}
      />
    </>
  )
}
