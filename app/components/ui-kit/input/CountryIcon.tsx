import { type ComponentType, useState } from 'react'

import { useToggle } from '@/api/app-hooks/useToggle'
import { countriesData } from '@/components/country-data/calling-codes'
import { CountrySheet } from '@/components/phone-input/CountrySheet'
import { Touchable } from '@/components/primitives'

type Props = { Icon: ComponentType; onChange?: (callingCode: string) => void }

export function CountryIcon({ Icon, onChange }: Props) {
  const [isOpen, { on, off }] = useToggle()
  const [country, setCountry] = useState(() =>
    countriesData.find((row) => row.countryCallingCode === '234'),
  )

  return (
    <>
      <Touchable aria-label="Choose a country" hitSlop={10} onPress={on}>
        <Icon />
      </Touchable>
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
          onChange?.(chosen.countryCallingCode)
        }}
      />
    </>
  )
}
