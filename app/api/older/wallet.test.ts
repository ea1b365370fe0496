import { standIn } from '@/../test/standIn'

import { fetchWallet } from './wallet'

test.each([
  [{ balance: '12.50' }, '12.50'],
  [{ balance: null, balanceUsd: 12.5 }, 12.5],
  [{}, 0],
])('a wallet with %j', async (known, amount) => {
  standIn.answer('GET /api/v2/users/1/get-wallet', { data: { wallet: { id: 1, ...known } } })
  expect(await fetchWallet(1)).toMatchObject({ balance: amount, balanceUsd: amount })
})
