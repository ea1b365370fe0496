import { fireEvent, screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'

import { WalletInterest } from './WalletInterest'

test('the switch shows what the server has, also when its answer got lost', async () => {
  await renderScreen(WalletInterest)
  standIn.refuse('PATCH /api/v1/wallets/toggle-interest', 'Not today')
  await fireEvent(await screen.findByRole('switch', { checked: true }), 'valueChange')
  expect(await screen.findByText('Not today')).toBeOnTheScreen()

  standIn.garble('PATCH /api/v1/wallets/toggle-interest')
  await fireEvent(await screen.findByRole('switch', { checked: true }), 'valueChange')
  expect(await screen.findByRole('switch', { checked: false })).toBeOnTheScreen()
})
