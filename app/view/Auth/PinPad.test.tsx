import { fireEvent, screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'

import { PinStack } from './pin-reset/PinStack'

test('whoever goes back to choose another PIN finds the boxes empty', async () => {
  await renderScreen(PinStack)
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
  for (const digit of '135790') await press(digit)
  await screen.findByText('Confirm 6-digit PIN')
  await press('Back')
  expect(await screen.findByText('Create a 6-digit PIN')).toBeOnTheScreen()
  expect(screen.getByLabelText('0 of 6 digits entered')).toBeOnTheScreen()
})
