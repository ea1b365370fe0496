import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import { fetchItemFromStorage } from '@/services/storage'

import { ResetPin } from './ResetPin'

test('the password proves who resets the PIN, also when the session is over', async () => {
  standIn.answer(
    'POST /api/v2/users/:id/verify-password',
    { message: 'Login session expired' },
    401,
  )
  const { opened } = await renderScreen(ResetPin)
  const submit = async (password: string) => {
    await fireEvent.changeText(screen.getByLabelText('Password'), password)
    await fireEvent.press(screen.getByRole('button', { name: 'Reset PIN' }))
  }

  await submit('Passw0rd?')
  expect(await screen.findByText('Error verifying this request')).toBeOnTheScreen()
  await submit('Passw0rd!')
  await waitFor(() => expect(opened).toMatchObject([{ name: 'CreatePinScreen' }]))
  expect(await fetchItemFromStorage('sessionToken')).not.toBe('sess_1_1')
})
