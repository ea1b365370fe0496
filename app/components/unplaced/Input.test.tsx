/*
 * Drives a phone field that starts with an unknown calling code, and records what it reports.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'

import { Input } from './Input'

test('a phone number begins with a known calling code, and reports it and each later one', async () => {
  const codes: string[] = []
  await render(
    <Input
      inputType="phone"
      label="Phone"
      value=""
      countryCallingCode="+99999"
      getCountryCallingCode={(code) => codes.push(code)}
    />,
  )

  await fireEvent.press(screen.getByRole('button', { name: 'Country code +234' }))
  await fireEvent.changeText(screen.getByLabelText('Search Country'), 'ghan')
  await fireEvent.press(screen.getByRole('radio', { name: 'Ghana [+233]' }))

  // No country has the code 99999, hence the fallback 234 first. Comparing the whole array also
  // rules out repeated reports.
  expect(codes).toEqual(['234', '233'])
})
