/*
 * Picks another option through the accessible roles, then renders the dropdown again with its old
 * value to show that the pick survives.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'

import { Dropdown } from './Dropdown'

const items = [
  { label: 'Every day', value: 'daily' },
  { label: 'Every week', value: 'weekly' },
]

test('a dropdown keeps the user’s choice, whatever value it is given later', async () => {
  const getSelectedItem = jest.fn()
  const dropdown = (value: string) => (
    <Dropdown label="How often" items={items} value={value} getSelectedItem={getSelectedItem} />
  )
  const { rerender } = await render(dropdown('daily'))
  expect(screen.getByText('Every day')).toBeOnTheScreen()

  await fireEvent.press(screen.getByRole('combobox', { name: /^How often/ }))
  await fireEvent.press(screen.getByRole('option', { name: 'Every week' }))
  // Passing 'daily' again is the point: a dropdown that copied the prop into its state on a later
  // render would fall back to "Every day".
  await rerender(dropdown('daily'))

  expect(getSelectedItem).toHaveBeenCalledWith('weekly')
  expect(screen.getByText('Every week')).toBeOnTheScreen()
  expect(screen.queryByText('Every day')).toBeNull()
})
