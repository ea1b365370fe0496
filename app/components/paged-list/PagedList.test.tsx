import { act, fireEvent, screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import { QUERY_KEYS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'
import { useTransactions } from '@/api/queries/activity'
import { Text } from '@/components/primitives'

import { PagedList } from './PagedList'

test('a page that fails does not look like the end of the list', async () => {
  await renderScreen(function History() {
    const { transactions, ...list } = useTransactions()
    return (
      <PagedList
        list={list}
        items={transactions}
        failure="Failed to fetch your transactions"
        empty={null}
        renderItem={({ index }) => <Text>{`${index + 1} of ${transactions.length}`}</Text>}
      />
    )
  })
  const first = await screen.findByText('1 of 10')

  standIn.refuse('GET /api/v2/transactions', 'Try again later')
  await fireEvent(first, 'endReached')
  const retry = await screen.findByRole('button', { name: 'Tap to retry' })
  // Reported anew with each change of the list's height: it must not try for ever.
  await fireEvent(first, 'endReached')
  expect(retry).toBeOnTheScreen()
  await fireEvent.press(retry)

  expect(await screen.findByText('1 of 20')).toBeOnTheScreen()

  // Nor does a reload that fails: it says so above the rows, too.
  standIn.refuse('GET /api/v2/transactions', 'Try again later')
  await act(reload(QUERY_KEYS.transactions))
  expect(screen.getByText('1 of 20')).toBeOnTheScreen()
  const [above, below] = screen.getAllByRole('button', { name: 'Tap to retry' })
  expect(above).toBeOnTheScreen()
  await fireEvent.press(below ?? screen.container)
  expect(await screen.findByText('1 of 30')).toBeOnTheScreen()
  expect(screen.queryByText('Failed to fetch your transactions')).toBeNull()
})
