import { act, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { pageEvents } from '@/platform/pageEvents.web'

import { DynamicConfirmAmount } from './DynamicConfirmAmount'

const RETURN = 'https://app.kovafund.example/hooks/volume?status=COMPLETED&paymentId=1'
const NAIRA = { currency: 'NGN', currencySymbol: '₦', amount: 10, localAmount: 15_000 }

test('a bank’s return link means nothing to a payment by card', async () => {
  const { opened } = await renderScreen(DynamicConfirmAmount, {
    params: { ...NAIRA, walletType: 'card' },
  })
  expect(await screen.findByRole('button', { name: 'Add ₦15,225' })).toBeOnTheScreen()
  await act(() => pageEvents.send('app-link', RETURN))
  expect(screen.queryByText('Confirming transaction')).toBeNull()
  await waitFor(() => expect(opened).toHaveLength(0))
})
