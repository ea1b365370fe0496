import { apiClient } from '@/services/http'
import { setItemToStorage } from '@/services/storage'

import { searchUsers } from './newer/users'
import { fundPlan, withdrawFromPlan } from './older/plans'
import { getUserProfile } from './older/user'
import { fetchWallet, fetchWalletStats } from './older/wallet'
import { path } from './path'

beforeEach(() => setItemToStorage('sessionToken', 'sess_1_1'))

test.each<[string, () => Promise<unknown>, object]>([
  ['fetchWalletStats', fetchWalletStats, { totalBalance: 6375.4 }],
  ['getUserProfile', getUserProfile, { firstName: 'Ada' }],
  ['searchUsers, nothing typed', () => searchUsers({ identifier: '', offset: 0 }), { items: [] }],
])('%s', async (_, call, reply) => {
  expect(await call()).toMatchObject(reply)
})

test('without a body money has moved all the same, but a balance is unknown', async () => {
  const empty = { status: 204, statusText: 'No Content', headers: {}, data: '' }
  jest.replaceProperty(apiClient.defaults, 'adapter', async (config) => ({ ...empty, config }))

  expect(await fundPlan({ amount: 10, userPlanId: 101 })).toBeNull()
  expect(await withdrawFromPlan({ planId: 101, amount: 10 })).toEqual({ requestStatus: 'success' })
  await expect(fetchWallet(1)).rejects.toThrow('cannot be read')
  jest.restoreAllMocks()
})

test('whatever was typed stays one segment of the path', () => {
  expect(path`/users/${'a/b?c=1'}/wallet`).toBe('/users/a%2Fb%3Fc%3D1/wallet')
  expect(path`/phone/${'+234 80'}`).toBe('/phone/+234%2080')
})
