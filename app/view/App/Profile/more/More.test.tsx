import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { fetchItemFromStorage, getPIN, savePIN, setItemToStorage } from '@/services/storage'

import { More } from './More'

test('one way to sign in at a time, which signing out keeps, but not the PIN', async () => {
  await setItemToStorage('loginOption', 'pin')
  await savePIN('123456')
  const { store } = await renderScreen(More)
  const pin = screen.getByRole('switch', { name: 'Login with PIN' })
  const biometrics = screen.getByRole('switch', { name: 'Login with Face ID/Touch ID' })
  const showsOn = (...expected: boolean[]) =>
    waitFor(() => expect([pin, biometrics].map(({ props }) => props.value)).toEqual(expected))
  await showsOn(true, false)

  await fireEvent.press(screen.getByText('Login with Face ID/Touch ID'))
  await showsOn(false, true)
  await fireEvent(pin, 'valueChange')
  await showsOn(true, false)
  await fireEvent(pin, 'valueChange')
  await showsOn(false, false)
  await fireEvent(biometrics, 'valueChange')
  await showsOn(false, true)

  await fireEvent.press(screen.getByText('Log Out'))
  await fireEvent.press(screen.getByText('Yes, log out'))
  await waitFor(() => expect(store.getState().user.token).toBeNull())
  expect(await getPIN()).toBeFalsy()
  expect(await fetchItemFromStorage('loginOption')).toBe('biometrics')
})
