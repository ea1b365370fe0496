import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'

import { CreateNewPassword } from './password-reset/CreateNewPassword'
import { SetupPassword } from './sign-up/password-and-pin/SetupPassword'

test.each([
  ['Sesame!1', true],
  ['Sesam!1', false],
  ['sesame!1', false],
  ['Sesame_1', false],
])('the new password "%s" is good (%p) at a sign-up and at a reset', async (password, isGood) => {
  const choose = async (button: string) => {
    await fireEvent.changeText(screen.getByLabelText('Password'), password)
    await fireEvent.changeText(screen.getByLabelText('Confirm password'), password)
    await fireEvent(screen.getByLabelText('Password'), 'blur')
    await fireEvent.press(screen.getByRole('button', { name: button }))
  }
  const isAccepted = async ({ opened }: { opened: unknown[] }) => {
    await waitFor(() =>
      expect(opened.length > 0 || screen.queryByText(/assword (must|needs)/) !== null).toBe(true),
    )
    return opened.length > 0
  }

  const signUp = await renderScreen(SetupPassword)
  await choose('Continue')
  expect(await isAccepted(signUp)).toBe(isGood)
  expect(screen.queryAllByRole('checkbox', { checked: true }).length === 3).toBe(isGood)
  await signUp.unmount()

  const reset = await renderScreen(CreateNewPassword, { params: { email: '', name: '' } })
  await choose('Reset Password')
  expect(await isAccepted(reset)).toBe(isGood)
})
