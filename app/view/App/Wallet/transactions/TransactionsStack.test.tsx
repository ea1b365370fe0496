import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen, runHooks } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import { useTransactions } from '@/api/queries/activity'
import { useInvalidateCache } from '@/api/queries/invalidate'

import { TransactionsStack } from './TransactionsStack'
import { useHistory } from './useHistory'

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

test('a reload leaves all that was scrolled to in place, and brings it up to date', async () => {
  const lengths: number[] = []
  const { hooks } = await runHooks(() => {
    const history = useHistory()
    lengths.push(history.transactions.length)
    return { ...history, ...useInvalidateCache(), loaded: useTransactions().transactions }
  })
  for (const length of [10, 20, 25]) {
    await waitFor(() => expect(hooks.current.transactions).toHaveLength(length))
    await act(() => hooks.current.list.handleLoadMore())
  }

  lengths.length = 0
  await act(() => hooks.current.invalidateTransactions())
  await waitFor(() => expect(hooks.current.loaded).toHaveLength(25))
  expect(Math.min(...lengths)).toBe(25)
})
