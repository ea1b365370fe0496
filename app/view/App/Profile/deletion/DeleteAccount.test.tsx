import { screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'

import { DeleteAccount } from './DeleteAccount'

const STATS = 'GET /api/v2/auth/stats'

test.each([
  ['nothing', { total: 0, interest: 0 }, 'Your account will be deleted'],
  ['money and interest', { total: 0.5, interest: 1.2 }, /a total balance of \$0\.5\. Withdraw/],
  ['interest', { total: 0, interest: 1.2 }, /pending wallet interest of \$1\.2 \. Please wait/],
])('an account that holds %s', async (_, { total, interest }, text) => {
  findMember(2).wallet.interest = interest
  standIn.answer(STATS, { data: { totalBalance: total, percentageChange: 0 } })
  await renderScreen(DeleteAccount, { userId: 2 })

  expect(await screen.findByText(text)).toBeOnTheScreen()
  const button = screen.queryByRole('button', { name: 'Delete my account' })
  expect(button !== null).toBe(total + interest === 0)
})

test('nobody deletes an account before its balance is known', async () => {
  standIn.refuse(STATS, 'Try again later')
  await renderScreen(DeleteAccount, { userId: 2 })
  expect(await screen.findByText('Failed to check your balance')).toBeOnTheScreen()
  expect(screen.queryByRole('button', { name: 'Delete my account' })).toBeNull()
})
