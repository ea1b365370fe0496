import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen, runHooks } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import { useVerifyPasswordMutation } from '@/api/auth/account'
import { fetchItemFromStorage, getPIN, savePIN, setItemToStorage } from '@/services/storage'
import { setUserId } from '@/store/user/actions'

import { ResetPin } from './ResetPin'
import { useEditUserMutation } from './useEditUserMutation'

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

test('late answers bring neither their PIN nor their session to the next person', async () => {
  const { hooks, store } = await runHooks(() => ({
    pin: useEditUserMutation(),
    password: useVerifyPasswordMutation(),
  }))
  const over = { message: 'Login session expired' }
  standIn.answer('POST /api/v2/users/:id/verify-password', over, 401)
  const answers = ['PUT /api/v2/users/1', 'POST /api/v2/auth/login'].map((route) =>
    standIn.holdAnswer(route),
  )
  const late = [
    hooks.current.pin.mutateAsync({ id: 1, pin: '111111' }),
    hooks.current.password.mutateAsync({ userID: 1, password: 'Passw0rd!' }),
  ]

  await act(() => store.dispatch(setUserId(2)))
  await savePIN('222222')
  await setItemToStorage('sessionToken', 'sess_2_1')
  answers.forEach((release) => release())
  await act(() => Promise.all(late))
  expect(await getPIN()).toMatchObject({ password: '222222' })
  expect(await fetchItemFromStorage('sessionToken')).toBe('sess_2_1')
})
