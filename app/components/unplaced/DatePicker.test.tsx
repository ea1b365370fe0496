import { fireEvent, render, screen } from '@testing-library/react-native'

import { DatePicker } from '@/components/unplaced/DatePicker'

test('the picker opens on the date confirmed last', async () => {
  const handleChange = jest.fn()
  await render(<DatePicker label="Expiry date" onDateChange={handleChange} />)
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
  const type = (value: string) =>
    fireEvent(screen.getByLabelText('Date'), 'change', { target: { value } })

  await press('Expiry date')
  await type('2030-01-31')
  await press('Confirm')
  expect(handleChange).toHaveBeenCalledTimes(1)

  await press('Expiry date')
  expect(screen.getByLabelText('Date')).toHaveProp('value', '2030-01-31')
  await type('2031-01-31')
  await press('Cancel')
  expect(handleChange).toHaveBeenCalledTimes(1)
})
