import { fireEvent, render, screen } from '@testing-library/react-native'

import { KovaInput } from '@/components/kova-input/KovaInput'

test.each([
  ['+234', '+234', ['NG']],
  // As the server sends it.
  ['254', '+254', ['KE']],
  // Shared: the first country of the table.
  ['+1', '+1', ['CA']],
  ['', '+000', []],
  ['+none', '+000', []],
])('the calling code "%s" begins as %s', async (given, shown, reported) => {
  const handleCountry = jest.fn()
  await render(
    <KovaInput
      label="Phone Number"
      value=""
      includePhoneCountryCode
      selectableLeftContent={given}
      getCountry={({ countryCode }) => handleCountry(countryCode)}
    />,
  )
  expect(screen.getByRole('button', { name: `Country code ${shown}` })).toBeOnTheScreen()
  expect(handleCountry.mock.calls.flat()).toEqual(reported)
})

test('the placeholder shows only where no label is in its way', async () => {
  await render(<KovaInput label="Username" value="" usePlaceholder placeholder="example" />)
  const input = screen.getByLabelText('Username')
  expect(input).not.toHaveProp('placeholder', 'example')

  await fireEvent(input, 'focus')
  expect(input).toHaveProp('placeholder', 'example')
})
