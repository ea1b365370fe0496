import { fireEvent, screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'

import { ConfirmEmail } from './ConfirmEmail'

test('a code counts although the answer to it got lost', async () => {
  await renderScreen(ConfirmEmail, { userId: 2 })
  standIn.garble('PATCH /api/v2/auth/verify/:code')
  await fireEvent.changeText(await screen.findByLabelText('Code'), '123456')
  expect(await screen.findByRole('heading', { name: 'Email Verified' })).toBeOnTheScreen()
})
