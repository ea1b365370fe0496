import { screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'

import { DeleteAccount } from './DeleteAccount'

const STATS = 'GET /api/v2/auth/stats'
const WALLET = 'GET /api/v2/users/2/get-wallet'

test.each([
  ['nothing', [0, 0, 0], 'Your account will be deleted', 1],
  ['money and more', [0.5, 1, 1.2], /a total balance of \$0\.5\. Withdraw/, 0],
  ['a withdrawal on its way', [0, 1, 1.2], 'You have a pending withdrawal.', 0],
  ['interest', [0, 0, 1.2], /pending wallet interest of \$1\.2 \. Please wait/, 0],
])('an account that holds %s', async (_, [balance, pending, interest], text, buttonCount) => {
  findMember(2).wallet.interest = Number(interest)
  standIn.answer(STATS, { data: { totalBalance: balance, percentageChange: 0 } })
  standIn.answer('GET /api/v2/transactions?status=pending withdrawals', { total: pending })
  await renderScreen(DeleteAccount, { userId: 2 })

  expect(await screen.findByText(text)).toBeOnTheScreen()
  expect(screen.queryAllByRole('button', { name: 'Delete my account' })).toHaveLength(buttonCount)
})

test.each([
  ['refused', () => standIn.refuse(STATS, 'Try again later')],
  ['left out', () => standIn.answer(STATS, { data: { percentageChange: 0 } })],
  [
    'left out with its interest',
    () => standIn.answer(WALLET, { data: { wallet: { id: 2, interestEnabled: true } } }),
  ],
])('nobody deletes an account whose balance is %s', async (_, plan) => {
  plan()
  await renderScreen(DeleteAccount, { userId: 2 })
  expect(await screen.findByText('Failed to check your balance')).toBeOnTheScreen()
  expect(screen.queryByRole('button', { name: 'Delete my account' })).toBeNull()
})
