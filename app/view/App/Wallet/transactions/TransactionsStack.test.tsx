import { fireEvent, screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'

import { TransactionsStack } from './TransactionsStack'

test('a pending withdrawal can be cancelled, which the history shows', async () => {
  await renderScreen(<TransactionsStack />)
  await fireEvent.press(
    (await screen.findAllByText('Withdrawal to Acorn Bank'))[0] ?? screen.container,
  )

  standIn.refuse('PATCH /api/v1/transaction-requests/:id/cancel', 'It is on its way')
  await fireEvent.press(await screen.findByRole('button', { name: 'Cancel Transaction' }))
  expect(await screen.findByText('It is on its way')).toBeOnTheScreen()

  await fireEvent.press(await screen.findByRole('button', { name: 'Cancel Transaction' }))
  expect(await screen.findByText('Successfully canceled transaction')).toBeOnTheScreen()
  expect(await screen.findByText('Transaction History')).toBeOnTheScreen()
  await fireEvent.press(screen.getAllByText('Withdrawal to Acorn Bank')[0] ?? screen.container)
  expect(await screen.findByText('Canceled')).toBeOnTheScreen()
})
