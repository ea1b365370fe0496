import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import {
  fetchItemFromStorage,
  fetchKeychainValues,
  getPIN,
  savePIN,
  setItemToStorage,
  setKeychainValues,
} from '@/services/storage'
import { updateUser } from '@/store/user/actions'

import { ConfirmEmail } from './password-reset/ConfirmEmail'
import { CreateNewPassword } from './password-reset/CreateNewPassword'
import { ResetPassword } from './password-reset/ResetPassword'
import { PinLogin } from './pin-sign-in/PinLogin'
import { SignIn } from './sign-in/SignIn'

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

test('PIN and fingerprint stay on the phone until somebody else signs in', async () => {
  const signIn = async (email: string) => {
    await fireEvent.changeText(screen.getByLabelText('Email Address'), email)
    await fireEvent.changeText(screen.getByLabelText('Password'), 'Passw0rd!')
    await press('Sign In')
    await waitFor(async () =>
      expect(await fetchKeychainValues()).toMatchObject({ username: email }),
    )
  }
  await savePIN('246810')
  await setItemToStorage('loginOption', 'biometrics')
  await renderScreen(SignIn)

  await signIn('ada@example.com')
  expect(await getPIN()).toMatchObject({ password: '246810' })
  expect(await fetchItemFromStorage('loginOption')).toBe('biometrics')
  await signIn('bola@example.com')
  expect(await getPIN()).toBe(false)
  expect(await fetchItemFromStorage('loginOption')).toBeUndefined()
})

test('a PIN that was changed on another phone takes the place of the old one', async () => {
  await savePIN('111111')
  const { store } = await renderScreen(PinLogin)
  await act(() => store.dispatch(updateUser({ firstName: 'Ada', email: 'ada@example.com' })))
  for (const digit of '246810') await press(digit)
  await waitFor(async () => expect(await getPIN()).toMatchObject({ password: '246810' }))
})

test.each([
  ['ada@example.com', 'Sesame-Street'],
  ['bola@example.com', 'old'],
])('after a reset for %s the phone holds the password "%s" for Ada', async (email, password) => {
  await setKeychainValues('Ada@example.com', 'old')
  const { opened } = await renderScreen(CreateNewPassword, { params: { email, name: '' } })
  await fireEvent.changeText(screen.getByLabelText('Password'), 'Sesame-Street')
  await fireEvent.changeText(screen.getByLabelText('Confirm password'), 'Sesame-Street')
  await press('Reset Password')

  await waitFor(() => expect(opened).toMatchObject([{ name: 'MessageScreen' }]))
  expect(await fetchKeychainValues()).toMatchObject({ username: 'Ada@example.com', password })
})

test('whoever is signed in can reset no password but their own', async () => {
  const { store, opened } = await renderScreen(ResetPassword)
  await act(() => store.dispatch(updateUser({ email: 'ada@example.com' })))
  const submit = async (email: string) => {
    await fireEvent.changeText(screen.getByLabelText('Email address'), email)
    await press('Submit email')
  }
  await submit('bola@example.com')
  expect(await screen.findByText(/Sign out first/)).toBeOnTheScreen()
  await submit('Ada@example.com')
  await waitFor(() => expect(opened).toMatchObject([{ params: { userEmail: 'Ada@example.com' } }]))
})

test('the session of a reset for somebody else ends with its pages', async () => {
  const { opened, unmount } = await renderScreen(ConfirmEmail, {
    params: { userEmail: 'bola@example.com' },
  })
  await fireEvent.changeText(screen.getByLabelText('Code'), '123456')
  await waitFor(() => expect(opened).toMatchObject([{ name: 'CreateNewPassword' }]))
  expect(await fetchItemFromStorage('sessionToken')).toMatch(/^sess_2_/)
  await unmount()
  expect(await fetchItemFromStorage('sessionToken')).toBe('sess_1_1')
})

test('nobody begins a reset while a sign-in runs, which would give it their session', async () => {
  standIn.hold('POST /api/v2/auth/login')
  await renderScreen(SignIn)
  await fireEvent.changeText(screen.getByLabelText('Email Address'), 'ada@example.com')
  await fireEvent.changeText(screen.getByLabelText('Password'), 'Passw0rd!')
  await press('Sign In')
  const wayOut = { name: 'I forgot my password', disabled: true }
  expect(await screen.findByRole('button', wayOut)).toBeOnTheScreen()
})
