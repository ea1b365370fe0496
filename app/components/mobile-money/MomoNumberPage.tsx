import { type ComponentProps, type ReactNode, useState } from 'react'

import { Button } from '@/components/buttons/Button'
import { Loaded } from '@/components/page/Loaded'
import { Page } from '@/components/page/Page'
import { PhoneInput } from '@/components/phone-input/PhoneInput'
import { Divider, Text } from '@/components/primitives'
import { RadioList } from '@/components/radio-list/RadioList'
import { countryDataByCurrencyMap } from '@/services/country-data/countries'
import { getPhoneNumber } from '@/services/phone-numbers'

import { networksOf } from './networks'

type Network = ReturnType<typeof networksOf>[number]

type FormProps = {
  /** One, or those whose countries the user may choose from. */
  currencies: string[]
  methods: Parameters<typeof networksOf>[0]
  /** Takes the number with "+" and its calling code. */
  onNext: (number: Network & { currency: string; number: string }) => void
  children?: ReactNode
}

type Props = FormProps & {
  /** Of the methods, which list the networks. */
  catalogue: ComponentProps<typeof Loaded>['queries'][number]
}

/** Asks for a mobile-money number, and for its network once it is valid. */
export const MomoNumberPage = ({ catalogue, ...props }: Props) =>
  catalogue.isPending || catalogue.isLoadingError ? (
    <Page>
      <Loaded queries={[catalogue]} failure="Failed to load currencies" />
    </Page>
  ) : (
    <NumberForm {...props} />
  )

function NumberForm({ currencies, methods, onNext, children }: FormProps) {
  const [currency, setCurrency] = useState(currencies[0] ?? '')
  const [phone, setPhone] = useState('')
  const [chosen, setChosen] = useState<Network>()
  const [wasLeft, setWasLeft] = useState(false)
  const number = getPhoneNumber(phone, countryDataByCurrencyMap[currency]?.code)
  const problem = phone ? 'Phone number is invalid' : 'Phone number is required'

  return (
    <Page
      heading="Enter your mobile number"
      footer={
        number && (
          <Button
            text="Continue"
            disabled={!chosen}
            onPress={() => chosen && onNext({ ...chosen, currency, number: number.phone })}
          />
        )
      }
    >
      <PhoneInput
        disableCountrySelect={currencies.length < 2}
        selectableCurrencies={currencies}
        onCountryCodeChange={(country) => {
          setCurrency(country.currencyCode)
          setChosen(undefined)
        }}
        label="Phone Number"
        currency={currency}
        keyboardType="phone-pad"
        value={phone}
        errorText={wasLeft && !number ? problem : undefined}
        onChangeText={setPhone}
        onBlur={() => setWasLeft(true)}
        style={{ marginTop: 24 }}
      />
      {number && (
        <>
          <Divider my="l" />
          <Text role="heading" aria-level={2} variant="header-h2-20-medium" mb="s">
            Select your network
          </Text>
          <RadioList
            label="Select your network"
            options={networksOf(methods, currency)}
            nameOf={({ networkName }) => networkName}
            chosen={chosen}
            onChoose={setChosen}
          />
        </>
      )}
      {children}
    </Page>
  )
}
