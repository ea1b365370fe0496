import { apiClient, newApiClient } from '@/services/http'
import { setItemToStorage } from '@/services/storage'

import { getConfigSetting } from './newer/config'
import { fetchFeed, fetchFeeds, fetchHighlightedFeed, getCampaigns } from './newer/content'
import { createUsername, getUserByUsername, searchUsers } from './newer/users'
import { initiateTransactionRequest, toggleWalletInterest } from './newer/wallet'
import { fetchBanks } from './older/banks'
import { fetchUserNotification } from './older/notifications'
import { fetchAssetBasedPlans, fetchGoalBasedPlans, fetchStocks } from './older/plan-lists'
import {
  createBuildWealthPlan,
  createPlan,
  deletePlan,
  editPlan,
  fetchAssetClasses,
  fetchPlanDetails,
  fetchPlanPortfolio,
  fetchPlans,
  fundPlan,
} from './older/plans'
import {
  fetchPendingWithdrawals,
  fetchProcessingFees,
  fetchRates,
  fetchTransaction,
  fetchTransactions,
  fetchUserBankAccounts,
} from './older/transactions'
import { deleteUser, editUser, getUserProfile } from './older/user'
import { fetchWallet, fetchWalletStats } from './older/wallet'
import { path } from './path'

beforeEach(() => setItemToStorage('sessionToken', 'sess_1_1'))

const PLAN = {
  name: 'Rockets',
  userId: 1,
  duration: 12,
  goalTimeline: 12,
  goalAmount: 500,
  isRecurring: false,
  recurringAmount: 0,
  recurringFrequency: 'monthly',
}

const STOCKS_PLAN = {
  ...PLAN,
  type: 'normal',
  category: 'asset-class',
  planType: 'Stocks Plan',
  assetId: 1,
  assetType: 'Portfolio',
  fundingSource: 'Wallet',
} as const

const items = (length: number) => expect.objectContaining({ length })

test.each<[string, () => Promise<unknown>, unknown]>([
  [
    'fetchPlanDetails',
    () => fetchPlanDetails({ planId: 104 }),
    { id: 104, userPortfolio: { mixes: items(3) } },
  ],
  [
    'fetchPlanPortfolio',
    () => fetchPlanPortfolio({ planId: 104 }),
    { userPortfolio: { mixes: items(3) } },
  ],
  ['fetchPlans', () => fetchPlans(10), { data: items(2), meta: { offset: 10, limit: 10 } }],
  ['fetchAssetClasses', fetchAssetClasses, items(3)],
  ['fetchAssetBasedPlans', fetchAssetBasedPlans, { data: items(3) }],
  ['fetchGoalBasedPlans', fetchGoalBasedPlans, { data: items(7) }],
  ['fetchStocks', fetchStocks, { data: items(20) }],
  [
    'editPlan',
    () => editPlan({ planId: 101, payload: { name: 'Rockets' } }),
    { id: 101, name: 'Rockets' },
  ],
  ['fundPlan', () => fundPlan({ amount: 10, userPlanId: 101 }), { id: 101, currentBalance: 1130 }],
  ['deletePlan', () => deletePlan(110), { status: 200 }],
  ['fetchUserNotification', () => fetchUserNotification(10), { data: items(2) }],
  ['fetchTransactions', () => fetchTransactions(40), { data: items(10), meta: { offset: 40 } }],
  ['fetchTransaction', () => fetchTransaction(2022), { id: 2022, amount: '20.00' }],
  ['fetchPendingWithdrawals', fetchPendingWithdrawals, { total: 1 }],
  ['fetchRates', fetchRates, { toUsd: 1500, toNgn: 1460 }],
  ['fetchProcessingFees', () => fetchProcessingFees('25.00'), { amountUsd: 25 }],
  ['fetchUserBankAccounts', fetchUserBankAccounts, [{ accountName: 'Ada Obi' }]],
  ['fetchBanks', fetchBanks, items(4)],
  ['fetchWallet', () => fetchWallet(1), { balanceUsd: '2450.00' }],
  ['fetchWalletStats', fetchWalletStats, { totalBalance: 6375.4 }],
  ['getUserProfile', getUserProfile, { firstName: 'Ada' }],
  ['editUser', () => editUser({ id: 1, profilePicUrl: '' }), { data: { profilePicUrl: '' } }],
  ['getUserByUsername', () => getUserByUsername('kwame_m'), { id: 3 }],
  ['createUsername', () => createUsername('ada_o'), { username: 'ada_o' }],
  ['searchUsers', () => searchUsers({ identifier: 'kwa', offset: 0 }), { items: [{ id: 3 }] }],
  ['searchUsers, nothing typed', () => searchUsers({ identifier: '', offset: 0 }), { items: [] }],
  ['toggleWalletInterest', () => toggleWalletInterest({ value: false }), {}],
  [
    'initiateTransactionRequest',
    () =>
      initiateTransactionRequest({
        request_type: 'withdrawal',
        currency: 'USDT',
        amount: 5,
        pin: '246810',
        destination: 'T123',
        provider: 'lazerpay',
      }),
    { reference: expect.any(String) },
  ],
  [
    'getConfigSetting',
    () => getConfigSetting('currency', 'symbol', 'kes'),
    [{ symbol: 'kes', buy_rate: 130 }],
  ],
  ['getCampaigns', getCampaigns, items(3)],
  ['fetchFeeds', () => fetchFeeds(20), { items: items(3) }],
  ['fetchFeed', () => fetchFeed(1), { id: 1 }],
  ['fetchHighlightedFeed', fetchHighlightedFeed, { id: expect.any(Number) }],
  [
    'createPlan',
    () => createPlan(STOCKS_PLAN),
    { requestStatus: 'success', plan: { name: 'Rockets' } },
  ],
  [
    'createBuildWealthPlan',
    () =>
      createBuildWealthPlan({
        name: 'Rockets',
        userId: 1,
        category: 'goal-based',
        mixes: [{ assetClassId: 1, percentage: 100 }],
        plan: { ...PLAN, type: 'normal', category: 'goal', fundingSourceType: 'Wallet' },
      }),
    { requestStatus: 'success', plan: { name: 'Rockets' } },
  ],
  [
    'deleteUser',
    () => deleteUser('wrong', 1).catch(({ response }) => response.data),
    { message: 'Incorrect password' },
  ],
])('%s', async (_, call, reply) => {
  expect(await call()).toMatchObject(reply as object)
})

/** Both servers then answer every call so. */
function answerWith(status: number, data: unknown) {
  for (const { defaults } of [apiClient, newApiClient]) {
    const answer = { status, data, statusText: '', headers: {} }
    jest.replaceProperty(defaults, 'adapter', async (config) => ({ ...answer, config }))
  }
}

afterEach(() => jest.restoreAllMocks())

test('without a body money has moved all the same, but a balance is unknown', async () => {
  answerWith(204, '')
  expect(await fundPlan({ amount: 10, userPlanId: 101 })).toBeNull()
  await expect(fetchWallet(1)).rejects.toThrow('cannot be read')
})

test('a new plan that cannot be opened is not confirmed', async () => {
  answerWith(200, { data: { name: 'Rockets' } })
  await expect(createPlan(STOCKS_PLAN)).rejects.toThrow('cannot be read')
})

test('a list that is none fails here, not on the screen that shows it', async () => {
  answerWith(200, { message: 'Back at noon' })
  for (const fetchList of [fetchTransactions, fetchFeeds, getCampaigns]) {
    await expect(fetchList(0)).rejects.toThrow('cannot be read')
  }
})

test('whatever was typed stays one segment of the path', () => {
  expect(path`/users/${'a/b?c=1'}/wallet`).toBe('/users/a%2Fb%3Fc%3D1/wallet')
  expect(path`/phone/${'+234 80'}`).toBe('/phone/+234%2080')
})
