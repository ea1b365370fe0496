import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import { AccountsAndCardsStack } from '@/view/App/Withdrawals/accounts/AccountsAndCardsStack'

test('a removed card leaves the list, also when the answer got lost', async () => {
  const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))

  await renderScreen(<AccountsAndCardsStack />)
  await fireEvent.press(await screen.findByText('Cards'))
  await fireEvent.press(await screen.findByText('4242'))
  await press('Remove card')
  standIn.garble('DELETE /api/v1/external-wallets/:id')
  await press('Yes, remove this card')
  await press('No, cancel')
  await press('Back')
  await waitFor(() => expect(screen.queryByText('4242')).toBeNull())
  expect(screen.getByText('5454')).toBeOnTheScreen()
})
