import { fireEvent, screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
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
})
