import { standIn } from '@/../test/standIn'
import { setItemToStorage } from '@/services/storage'

import {
  fundChallengeDispatcher,
  getJoinedChallenges,
  getLeaderboardDispatcher,
} from './challenge/thunks'
import { createStore } from './index'
import { fetchUserPlanDispatcher } from './plan/thunks'
import {
  fetchUserNotificationsDispatcher,
  readUserNotificationsDispatcher,
} from './server-notifications/thunks'
import { deleteBankDispatcher, fetchProcessingFeeDispatcher } from './transaction/thunks'
import {
  fetchBanksDispatcher,
  fetchRatesDispatcher,
  fetchTransactionsDispatcher,
  getUserBankAccounts,
  initiateTransactionDispatcher,
  savePaymentDispatcher,
} from './transaction/unplaced'
import type { AppThunk, ThunkResult } from './types'
import { sendMoneyToUserDispatcher } from './wallet/thunks'
import { getUserWalletDispatcher } from './wallet/unplaced'

beforeEach(() => setItemToStorage('sessionToken', 'sess_1_1'))

const items = (length: number) => expect.objectContaining({ length })
const has = (row: object) => expect.arrayContaining([expect.objectContaining(row)])
const toKwame = { recipientId: 3, amount: 20, pin: '246810' }
const january = { name: 'Pay Day', planId: 108, periods: [{ period: 1, amount: 10 }] }

test.each<[string, AppThunk<ThunkResult>[], object]>([
  ['the wallet', [getUserWalletDispatcher(1)], { wallet: { wallet: { balanceUsd: '2450.00' } } }],
  [
    'money for a member',
    [sendMoneyToUserDispatcher(toKwame), getUserWalletDispatcher(1)],
    { wallet: { wallet: { balanceUsd: '2430.00' } } },
  ],
  [
    'transactions',
    [fetchTransactionsDispatcher(10), fetchTransactionsDispatcher(0)],
    { transaction: { transactions: { transactions: items(10), meta: { offset: 0 } } } },
  ],
  ['rates', [fetchRatesDispatcher()], { transaction: { rates: { toUsd: 1500 } } }],
  [
    'a fee',
    [fetchProcessingFeeDispatcher('25.00')],
    { transaction: { processingFees: { amountUsd: 25 } } },
  ],
  ['banks', [fetchBanksDispatcher()], { transaction: { banks: items(4) } }],
  [
    'bank accounts',
    [getUserBankAccounts(), deleteBankDispatcher('1')],
    { transaction: { bankAccounts: [] } },
  ],
  [
    'a payment',
    [
      initiateTransactionDispatcher({ amount: 5 }),
      savePaymentDispatcher({ id: 1, reference: 'x' }),
    ],
    { transaction: { paymentTransaction: { id: expect.any(Number) } } },
  ],
  [
    'notices',
    [fetchUserNotificationsDispatcher(0), readUserNotificationsDispatcher(412)],
    { serverNotifications: { userNotifications: { data: has({ id: 412, status: 'read' }) } } },
  ],
  [
    'a funded challenge',
    [fetchUserPlanDispatcher(108), fundChallengeDispatcher(january)],
    { plan: { plan: { currentBalance: 10 } } },
  ],
  [
    'its participants',
    [getLeaderboardDispatcher('Pay Day')],
    { challenge: { leaderboard: { totalRegistered: 3 } } },
  ],
  ['joined challenges', [getJoinedChallenges()], { challenge: { challenges: items(1) } }],
])('%s', async (_, thunks, state) => {
  const store = createStore()
  for (const thunk of thunks) {
    expect(await store.dispatch(thunk)).toMatchObject({ requestStatus: 'success' })
  }
  expect(store.getState()).toMatchObject(state)
})

test('a refused payment is told once, a load that fails behind another page not at all', async () => {
  const store = createStore()
  const wrongPin = { ...toKwame, pin: '000000' }
  expect(await store.dispatch(sendMoneyToUserDispatcher(wrongPin))).toEqual({
    requestStatus: 'failed',
  })
  const { error } = store.getState()
  expect(error).toMatchObject({
    title: 'Payment Error',
    error: { response: { data: { message: 'Incorrect PIN' } } },
  })

  standIn.drop('GET /api/v2/users/:id/get-wallet')
  expect(await store.dispatch(getUserWalletDispatcher(1))).toEqual({ requestStatus: 'failed' })
  standIn.refuse('GET /api/v2/challenges/joined-challenges', 'Try again later')
  await store.dispatch(getJoinedChallenges(() => false))
  expect(store.getState()).toMatchObject({
    error,
    wallet: { requestStatus: 'failed' },
    challenge: { requestStatus: 'failed' },
  })
})
