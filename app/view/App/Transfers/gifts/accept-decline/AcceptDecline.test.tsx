import { fireEvent, screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'

import { AcceptDecline } from './AcceptDecline'

test('an accepted gift cannot be decided again while it loads anew', async () => {
  await renderScreen(AcceptDecline, { params: { planId: 501 } })
  await screen.findByRole('button', { name: 'Accept' })

  standIn.hold('GET /api/v2/gifted-plans/:id')
  await fireEvent.press(screen.getByRole('button', { name: 'Accept' }))
  expect(await screen.findByText(/^You accepted the Stocks Plan/)).toBeOnTheScreen()
})

const fromKwame = {
  id: 501,
  senderId: 3,
  sender: { name: 'Kwame Mensah', firstName: 'Kwame' },
  planType: 'Stocks Plan',
  amount: 25,
}

test.each([
  ['expired', {}, 'Kwame sent you a $25 Stocks investment plan', 'Okay'],
  ['accepted', { planType: null }, 'You accepted the gift from Kwame Mensah', 'View Plans'],
  ['declined', { sender: null }, 'You declined the gift from somebody', 'Okay'],
])('nothing is left to decide on a gift that is %s', async (status, gaps, heading, button) => {
  standIn.answer('GET /api/v2/gifted-plans/501', { data: { ...fromKwame, status, ...gaps } })
  await renderScreen(AcceptDecline, { params: { planId: 501 } })

  expect(await screen.findByText(heading)).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: button })).toBeOnTheScreen()
  expect(screen.queryByRole('button', { name: 'Accept' })).toBeNull()
})
