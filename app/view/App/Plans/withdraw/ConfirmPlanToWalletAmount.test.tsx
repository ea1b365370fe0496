import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'

import { ConfirmPlanToWalletAmount } from './ConfirmPlanToWalletAmount'

const CALL = 'POST /api/v2/user-plans/103/withdraw-to-wallet'
const params = { amount: '200', hasMatured: false, planType: 'Fixed Income Plan', planId: 103 }

test.each<[string, () => void, string | RegExp, object[], number]>([
  ['made', () => {}, 'Successfully withdrawn $190.00 to Wallet', [{ name: 'PlanDetails' }], 315],
  ['refused', () => standIn.refuse(CALL, 'Not today'), 'Not today', [], 515],
])('a withdrawal that is %s is sent once', async (_, prepare, message, pages, balance) => {
  prepare()
  const answer = standIn.holdAnswer(CALL)
  const { opened } = await renderScreen(ConfirmPlanToWalletAmount, { params })
  expect(screen.getByText('$190.00')).toBeOnTheScreen()
  expect(screen.getByText('$10.00')).toBeOnTheScreen()

  await fireEvent.press(screen.getByRole('button', { name: 'Withdraw $200' }))
  const accept = screen.getByRole('button', { name: 'Accept & Continue' })
  await fireEvent.press(accept)
  await fireEvent.press(accept)
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(screen.getByText(/You are about to withdraw/)).toBeOnTheScreen()

  await act(async () => answer())
  expect(await screen.findByText(message)).toBeOnTheScreen()
  await waitFor(() => expect(opened).toMatchObject(pages))
  await waitFor(() => expect(screen.queryByText(/You are about to withdraw/)).toBeNull())
  expect(findMember(1).plans.find(({ id }) => id === 103)?.currentBalance).toBe(balance)
})
