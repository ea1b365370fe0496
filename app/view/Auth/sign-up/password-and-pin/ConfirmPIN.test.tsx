import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import { setSavedOnboardingProps } from '@/services/settings-store'

import { ConfirmPIN } from './ConfirmPIN'

const SIGN_UP = 'POST /api/v1/users/signup'

test('whoever closed the app while their account was made is led to the sign-in', async () => {
  const openAndConfirm = async () => {
    setSavedOnboardingProps({ emailAddress: 'awa@example.com', transactionPin: '135790' })
    const rendered = await renderScreen(ConfirmPIN, { userId: 0 })
    for (const digit of '135790') await fireEvent.press(screen.getByRole('button', { name: digit }))
    return rendered
  }
  standIn.hold(SIGN_UP)
  const { unmount } = await openAndConfirm()
  await unmount()

  standIn.refuse(SIGN_UP, 'This phone number is taken')
  const { opened } = await openAndConfirm()
  expect(await screen.findByText(/may have created your account/)).toBeOnTheScreen()
  await fireEvent.press(screen.getByRole('button', { name: 'Sign in' }))
  await waitFor(() =>
    expect(opened).toEqual([{ name: 'Login', params: { email: 'awa@example.com' } }]),
  )
})
