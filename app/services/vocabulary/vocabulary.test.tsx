/*
 * Tests the limit on new plans through the alert that the user sees, and the masking of addresses.
 * Each row of the first table gives the plans, whether the address is verified, and the expected
 * reason, where undefined means that no restriction applies.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'

import { AlertHost } from '@/platform/alert'

import { planRestriction, strippedEmail } from './index'

const normal = { type: 'normal' }
const buildWealth = { type: 'build-wealth' }

test.each([
  [[normal], false, undefined],
  [[normal, buildWealth], false, undefined],
  [[normal, normal], false, /You can only create a Build Wealth plan/],
  [[normal, normal, buildWealth], false, /before creating more plans/],
  [[normal, normal, normal, normal], true, undefined],
])('with the plans %j and a verified address: %p', async (plans, isEmailVerified, reason) => {
  const navigate = jest.fn()
  // The alert's text and button are looked up on the screen, so its host is drawn before the check
  // runs.
  await render(<AlertHost />)

  const isRestricted = await act(() => planRestriction(plans, isEmailVerified, { navigate }))
  expect(isRestricted).toBe(Boolean(reason))
  // Without a reason there is no button to press, so such a row ends here.
  if (!reason) return

  expect(screen.getByText(reason)).toBeOnTheScreen()
  await fireEvent.press(screen.getByRole('button', { name: 'Verify email now' }))
  expect(navigate).toHaveBeenCalledTimes(1)
})

test.each([
  ['ada@example.com', 'a*a@*******.com'],
  ['jo@mail.co.uk', 'jo@****.co'],
])('%s is shown as %s', (email, masked) => {
  expect(strippedEmail(email)).toBe(masked)
})
