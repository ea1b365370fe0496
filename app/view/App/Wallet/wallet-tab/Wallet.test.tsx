import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import { reload } from '@/api/cache/reload'

import { Wallet } from './Wallet'

test('each part of the page fails by itself, and one press brings all back', async () => {
  standIn.refuse('GET /api/v2/users/:id/get-wallet', 'Not now')
  standIn.refuse('GET /api/v1/external-wallets', 'Not now')
  standIn.refuse('GET /api/v2/transactions', 'Not now')
  await renderScreen(Wallet, { params: {} })

  for (const part of ['your Wallet', 'linked card', 'your transactions']) {
    expect(await screen.findByText(`Failed to fetch ${part}`)).toBeOnTheScreen()
  }
  expect(screen.queryByText(/^Your transactions will appear here/)).toBeNull()

  await fireEvent.press(
    screen.getAllByRole('button', { name: 'Tap to retry' })[0] ?? screen.container,
  )
  for (const content of ['$2,450.00', '•••• 5454', 'Wallet funding by card']) {
    expect(await screen.findByText(content)).toBeOnTheScreen()
  }
})

test('a balance can be tried again while other parts still load', async () => {
  await renderScreen(Wallet, { params: {} })
  expect(await screen.findByText('$2,450.00')).toBeOnTheScreen()
  standIn.refuse('GET /api/v2/users/:id/get-wallet', 'Not now', 400, 2)
  standIn.refuse('GET /api/v2/transactions', 'Not now')
  await act(reload())

  standIn.hold('GET /api/v2/transactions')
  const [retry = screen.container] = screen.getAllByRole('button', { name: 'Tap to retry' })
  await fireEvent.press(retry)
  await waitFor(() => expect(retry).toBeEnabled())
  await fireEvent.press(retry)
  expect(await screen.findByText('$2,450.00')).toBeOnTheScreen()
})

test('cards of which nothing is known keep nobody from the wallet', async () => {
  standIn.answer('GET /api/v1/external-wallets', [{ id: 'wallet_1' }])
  await renderScreen(Wallet, { params: {} })
  expect(await screen.findByText(/^••••/)).toBeOnTheScreen()
})
