import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { setIsNewSignUp } from '@/services/settings-store'
import { clearAllData, fetchItemFromStorage, setItemToStorage } from '@/services/storage'

import { EnableSecurity } from './EnableSecurity'

const PROMPTS = ['Next', /^Enable/, 'Yes, this is still my number']
const shown = () => PROMPTS.map((name) => screen.queryAllByRole('button', { name }).length > 0)

beforeEach(clearAllData)

test.each([
  ['greets somebody new', true, {}, [true, false, false]],
  ['offers the PIN', false, {}, [false, true, false]],
  ['asks for the number', false, { loginOption: 'pin' }, [false, false, true]],
  ['accepts a no', false, { securityModalClosed: 'true' }, [false, false, true]],
])('after a sign-in, the app %s and asks no more', async (_, isNew, stored, expected) => {
  setIsNewSignUp(isNew)
  for (const [key, value] of Object.entries(stored)) await setItemToStorage(key, value)
  await renderScreen(<EnableSecurity phoneNumberVerified={false} />, { userId: 2 })
  await waitFor(() => expect(shown()).toEqual(expected))
})

test.each([
  ['Kova PIN & Biometrics', 'Enable PIN & Biometrics', 'biometrics'],
  ['Kova PIN only', 'Enable PIN', 'pin'],
  [undefined, 'Close', 'password'],
])('the answer "%s" holds for the next sign-in', async (option, button, expected) => {
  setIsNewSignUp(false)
  await renderScreen(<EnableSecurity phoneNumberVerified />)
  await screen.findByText('Enable Security')
  if (option) await fireEvent.press(screen.getByRole('radio', { name: option }))
  await fireEvent.press(screen.getByRole('button', { name: button }))
  await waitFor(() => expect(screen.queryByText('Enable Security')).toBeNull())
  expect(await fetchItemFromStorage('loginOption', 'password')).toBe(expected)
  expect(await fetchItemFromStorage('securityModalClosed')).toBe('true')
})
