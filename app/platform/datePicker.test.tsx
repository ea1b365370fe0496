import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'

import { DatePickerSheet } from '@/platform/datePicker'

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const type = (value: string) =>
  fireEvent(screen.getByLabelText('Date'), 'change', { target: { value } })

test.each([
  {
    zoneOffsetMinutes: 0,
    days: { latest: '2008-03-01', tooLate: '2008-03-02' },
    // Not later than the limit, although the first date has a later time of day.
    confirmed: '2008-03-01T01:30:00.000Z',
  },
  {
    // In New York, where the limit still falls on the last day of February.
    zoneOffsetMinutes: -300,
    days: { latest: '2008-02-29', tooLate: '2008-03-01' },
    confirmed: '2008-02-29T23:00:00.000Z',
  },
])('only days up to the latest can be confirmed: %o', async (sample) => {
  const handleConfirm = jest.fn()
  const handleClosed = jest.fn()
  function Field() {
    const [isOpen, setIsOpen] = useState(true)
    return (
      <DatePickerSheet
        visible={isOpen}
        date={new Date('1990-01-31T23:00:00Z')}
        maximumDate={new Date('2008-03-01T01:30:00Z')}
        zoneOffsetMinutes={sample.zoneOffsetMinutes}
        onConfirm={(date) => {
          handleConfirm(date)
          setIsOpen(false)
        }}
        onCancel={() => setIsOpen(false)}
        onClosed={handleClosed}
      />
    )
  }
  await render(<Field />)
  expect(screen.getByLabelText('Date')).toHaveProp('value', '1990-01-31')

  for (const refused of ['', '2007-02-29', sample.days.tooLate]) {
    await type(refused)
    await press('Confirm')
    expect(screen.getByRole('alert')).toBeOnTheScreen()
  }
  expect(handleConfirm).not.toHaveBeenCalled()

  await type(sample.days.latest)
  await press('Confirm')
  expect(handleConfirm.mock.calls).toEqual([[new Date(sample.confirmed)]])
  expect(handleClosed).toHaveBeenCalledTimes(1)
})
