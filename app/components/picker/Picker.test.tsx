import { fireEvent, render, screen } from '@testing-library/react-native'

import { Picker } from './Picker'

const items = Array.from({ length: 50 }, (_, value) => ({ label: `Bank ${value}`, value }))

test('a pick closes the list, then reports the item and its value; the caller’s text stays', async () => {
  const reports: unknown[] = []
  const props = {
    label: 'Bank',
    items,
    handleSelectedOption: (item: object) => reports.push(item),
    onItemSelected: (value: unknown) => reports.push(value),
  }
  const { rerender } = await render(<Picker {...props} option="None" />)

  await fireEvent.press(screen.getByRole('combobox', { name: 'Bank, None' }))
  // The end of a double-click on the box.
  await fireEvent.press(screen.getByRole('option', { name: 'Bank 3' }), {
    nativeEvent: { detail: 2 },
  })
  await fireEvent.press(screen.getByRole('option', { name: 'Bank 7' }))
  expect(reports).toEqual([items[7], 7])
  expect(screen.queryByRole('option')).toBeNull()
  expect(screen.getByText('None')).toBeOnTheScreen()

  await rerender(<Picker {...props} />)
  expect(screen.getByText('Bank 7')).toBeOnTheScreen()
})
