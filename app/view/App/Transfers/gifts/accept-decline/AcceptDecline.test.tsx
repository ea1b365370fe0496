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
