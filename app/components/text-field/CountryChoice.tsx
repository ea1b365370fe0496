import { useEffect, useEffectEvent, useState } from 'react'

import { CountryButton } from '@/components/phone-input/CountryButton'
import { CountryModal } from '@/components/phone-input/CountryModal'
import { type CountryCallingInfo, countriesData } from '@/services/country-data/calling-codes'
import { useToggle } from '@/services/useToggle'

type Props = {
  /** Two letters in upper case. */
  initialCode?: string
  isLocked: boolean
  onChange?: (country?: CountryCallingInfo) => void
}

export function CountryChoice({ initialCode, isLocked, onChange }: Props) {
  const [isOpen, { on, off }] = useToggle()
  const [country, setCountry] = useState(() =>
    countriesData.find(({ countryCode }) => countryCode === initialCode),
  )

  const report = useEffectEvent(() => {
    onChange?.(country)
  })
  useEffect(() => report(), [country])

  return (
    <>
      <CountryButton
        flag={country?.flag}
        callingCode={country?.countryCallingCode}
        onPress={() => !isLocked && on()}
      />
      <CountryModal
        isOpen={isOpen}
        toggleModalVisibily={off}
        countryCode={country?.countryCode}
        selectCountry={setCountry}
      />
    </>
  )
}
