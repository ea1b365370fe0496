import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'
import { onUnconfirmed } from '@/services/unconfirmed'

import { SelectCurrency } from './SelectCurrency'

test('a card that the server has yet to hear of is not offered for a second charge', async () => {
  const { opened } = await renderScreen(SelectCurrency)
  onUnconfirmed(() => opened.push('Not confirmed yet'))
  standIn.refuse('PUT /api/v1/transaction-requests/:key/complete', 'Payment not found')
  await fireEvent.press(await screen.findByText(/Naira/))
  await fireEvent.press(await screen.findByRole('button', { name: 'Add ₦100 to Wallet' }))
  await fireEvent.press(await screen.findByRole('button', { name: 'Pay' }))
  await waitFor(() => expect(opened).toEqual(['Not confirmed yet']))
  // Once the sheet has gone, the server is asked again.
  await waitFor(() => expect(findMember(1).wallet.balance).toBe(2450.07))
})
