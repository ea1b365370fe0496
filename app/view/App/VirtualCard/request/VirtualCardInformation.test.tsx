import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'

import { VirtualCardInformation } from './VirtualCardInformation'

const CALL = 'POST /api/v1/card-requests'

test.each([
  ['made', () => {}, 'RequestVirtualCardPending'],
  ['refused', () => standIn.refuse(CALL, 'Not today'), 'RequestVirtualCardError'],
  // It was no refusal: the wallet shows whether a card is on its way.
  ['lost on the way back', () => standIn.garble(CALL), 'WalletScreen'],
])('a request for a card that is %s leads on', async (_, plan, next) => {
  findMember(1).card = null
  plan()
  const { opened } = await renderScreen(VirtualCardInformation)
  const button = await screen.findByRole('button', { name: 'Continue' })
  await waitFor(() => expect(button).toBeEnabled())
  await fireEvent.press(button)
  await waitFor(() => expect(opened).toMatchObject([{ name: next }]))
})
