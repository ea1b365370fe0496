import { useState } from 'react'

import { useDisplayMessage } from '@/api/queries/messages'
import { Button } from '@/components/buttons/Button'
import { Page } from '@/components/page/Page'
import { findPhoneProblem } from '@/components/phone-page/findPhoneProblem'
import { Footer } from '@/components/phone-page/Footer'
import { Box } from '@/components/primitives'
import { TextField } from '@/components/text-field/TextField'
import { getPhoneNumber } from '@/services/phone-numbers'

type PhoneNumber = { phone: string; country: string; countryCallingCode: string }

type Props = {
  heading: string
  /** Lets the user press the button on the empty form, which then says what is missing. */
  isOpenAtFirst?: boolean
  isSending: boolean
  onSend: (number: PhoneNumber) => void
}

/** Asks for a phone number, to which a code is sent. */
export function NumberPage({ heading, isOpenAtFirst = false, isSending, onSend }: Props) {
  const { displayError } = useDisplayMessage()
  const [phone, setPhone] = useState('')
  const [countryCode, setCountryCode] = useState<string>()
  const [isTouched, setIsTouched] = useState(false)
  const problem = findPhoneProblem(phone, countryCode)
  const isUntouched = !isTouched && !phone && !countryCode

  const handleSend = () => {
    setIsTouched(true)
    if (problem) return
    const number = getPhoneNumber(phone, countryCode)
    if (number?.country) onSend({ ...number, country: number.country })
    else displayError('Invalid phone number', 'Please change your phone number')
  }

  return (
    <Page heading={heading}>
      <Box flexGrow={1} mt="l">
        <TextField
          preset="phone-number"
          placeholder="Phone Number"
          keyboardType="phone-pad"
          autoComplete="tel"
          value={phone}
          onChangeText={setPhone}
          onBlur={() => setIsTouched(true)}
          touched={isTouched}
          errorText={problem}
          getCountry={(country) => setCountryCode(country?.countryCode)}
        />
        <Button
          text="Send code"
          disabled={Boolean(problem) && !(isOpenAtFirst && isUntouched)}
          isLoading={isSending}
          onPress={handleSend}
          style={{ marginTop: 24 }}
        />
      </Box>
      <Footer />
    </Page>
  )
}
