import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'
import { QUERY_KEYS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'

import { VirtualCardInformation } from './VirtualCardInformation'

const CALL = 'POST /api/v1/card-requests'

test.each([
  ['made', () => {}, 'RequestVirtualCardPending'],
  ['refused', () => standIn.refuse(CALL, 'Not today'), 'RequestVirtualCardError'],
])('a request for a card that is %s leads on', async (_, plan, next) => {
  findMember(1).card = null
  plan()
  const { opened } = await renderScreen(VirtualCardInformation)
  const button = await screen.findByRole('button', { name: 'Continue' })
  await waitFor(() => expect(button).toBeEnabled())
  // What the page holds still counts when it cannot be loaded anew.
  standIn.refuse('GET /api/v2/users/:id/get-wallet', 'Not now')
  await act(reload(QUERY_KEYS.wallet))
  await fireEvent.press(button)
  await waitFor(() => expect(opened).toMatchObject([{ name: next }]))
})

test('a fee in percent is not announced as none', async () => {
  standIn.answer('GET /api/v1/config?entity=card', [
    {
      currency: 'usd',
      kova_fees: { funding_fee_type: 'percentage', funding_fee_value: 1.5 },
      provider_fees: { funding_fee_type: 'flat', funding_fee_value: 0.5 },
    },
  ])
  await renderScreen(VirtualCardInformation)
  expect(await screen.findByText(/A percentage fee of \$0.5 \+ 1.5% per/)).toBeOnTheScreen()
})
