import { fireEvent, screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'

import { Wallet } from './Wallet'

test('each part of the page fails and comes back by itself', async () => {
  standIn.refuse('GET /api/v2/users/:id/get-wallet', 'Not now')
  standIn.refuse('GET /api/v1/external-wallets', 'Not now')
  standIn.refuse('GET /api/v2/transactions', 'Not now')
  await renderScreen(Wallet, { params: {} })

  for (const [failure, content] of [
    ['Failed to fetch your Wallet', '$2,450.00'],
    ['Failed to fetch linked card', '•••• 5454'],
    ['Failed to fetch your transactions', 'Wallet funding by card'],
  ] as const) {
    expect(await screen.findByText(failure)).toBeOnTheScreen()
    await fireEvent.press(
      screen.getAllByRole('button', { name: 'Tap to retry' })[0] ?? screen.container,
    )
    expect(await screen.findByText(content)).toBeOnTheScreen()
  }
  expect(screen.queryByText(/^Your transactions will appear here/)).toBeNull()
})

test('cards of which nothing is known keep nobody from the wallet', async () => {
  standIn.answer('GET /api/v1/external-wallets', [{ id: 'wallet_1' }])
  await renderScreen(Wallet, { params: {} })
  expect(await screen.findByText(/^••••/)).toBeOnTheScreen()
})
