import { act, waitFor } from '@testing-library/react-native'

import { send } from '@/../server/test-calls'
import { runHooks } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import { useTransactions } from '@/api/queries/activity'
import { useWalletQuery } from '@/api/queries/wallet'
import { onUnconfirmed } from '@/services/unconfirmed'
import { fundChallengeDispatcher } from '@/store/challenge/thunks'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { createGiftPlanDispatcher, reinvestPlanDispatcher } from '@/store/plan/thunks'
import type { AppThunk, ThunkResult } from '@/store/types'
import { setToken } from '@/store/user/actions'
import { sendMoneyToUserDispatcher } from '@/store/wallet/thunks'
import { getUserWalletDispatcher } from '@/store/wallet/unplaced'

import { useWithDrawWithBankAccount } from './bank-accounts'
import { useFundWithMomo, useWithdrawWithMomo } from './mobile-money'
import { useFundPlanMutation, useWithdrawFromPlanMutation } from './plan-payments'
import { useCancelTransaction } from './requests'
import { useInitiateVirtualCardTransaction, useRequestVirtualCard } from './virtual-card/hooks'

type Pay = () => Promise<unknown>

/** As a screen makes the call: with a hook of its own, or through the client store. */
const byHook =
  (useCall: () => { mutateAsync: (values: never) => Promise<unknown> }, values?: object | string) =>
  () => {
    const { mutateAsync } = useCall()
    return () => mutateAsync(values as never)
  }

const byStore = (thunk: AppThunk<ThunkResult>) => () => {
  const dispatch = useAppDispatch()
  return () => dispatch(thunk)
}

const pin = '246810'
const withdrawal = { amount: 100, reason: 'Rent', credential: pin }
const phone = { network: 'gh_one', phone_number: '+233241234567' }
const january = { name: 'Pay Day', planId: 108, periods: [{ period: 1, amount: 10 }] }
const gift = {
  name: 'For you',
  assetClassId: 1,
  planType: 'Stocks Plan',
  duration: 12,
  amount: 25,
  senderId: 1,
  status: 'pending' as const,
  recipientId: 3,
  recipientEmail: 'kwame@example.com',
  note: 'Well done',
  pin,
}

test.each<[string, string, () => Pay, number?]>([
  [
    'a withdrawal to a bank',
    'POST /api/v1/transaction-requests',
    byHook(useWithDrawWithBankAccount, {
      ...withdrawal,
      currency: 'NGN',
      external_wallet_id: 'wallet_1',
    }),
  ],
  [
    'a withdrawal to a phone',
    'POST /api/v1/transaction-requests',
    byHook(useWithdrawWithMomo, { ...withdrawal, currency: 'GHS', external_wallet: phone }),
  ],
  [
    'a payment from a phone',
    'POST /api/v1/transaction-requests',
    byHook(useFundWithMomo, {
      amount: 25,
      currency: 'GHS',
      number: '+233241234567',
      network: 'gh_one',
    }),
  ],
  [
    'a withdrawal called back',
    'PATCH /api/v1/transaction-requests/:key/cancel',
    byHook(() => useCancelTransaction(2025, 'transaction_2025')),
  ],
  [
    'money into a plan',
    'POST /api/v2/wallets/transfer/plan',
    byHook(() => useFundPlanMutation(101), { amount: 10 }),
  ],
  [
    'money out of a plan',
    'POST /api/v2/user-plans/101/withdraw-to-wallet',
    byHook(() => useWithdrawFromPlanMutation(101), { amount: 10 }),
  ],
  [
    'money onto the card',
    'POST /api/v1/cards/transaction-requests',
    byHook(useInitiateVirtualCardTransaction, {
      cardId: 'card_1',
      requestType: 'funding',
      amount: 20,
    }),
  ],
  ['the price of a card', 'POST /api/v1/card-requests', byHook(useRequestVirtualCard), 3],
  [
    'money for a member',
    'POST /api/v2/wallets/transfer/:id/send-to-user',
    byStore(sendMoneyToUserDispatcher({ recipientId: 3, amount: 20, pin })),
  ],
  ['a gift', 'POST /api/v2/gifted-plans', byStore(createGiftPlanDispatcher(gift))],
  [
    'a plan that begins anew',
    'POST /api/v2/user-plans/109/reinvest',
    byStore(reinvestPlanDispatcher(109, { amount: 50 })),
  ],
  [
    'months of a challenge',
    'POST /api/v2/challenges/fund',
    byStore(fundChallengeDispatcher(january)),
  ],
])(
  'after %s, refused, lost on the way or made, the screen shows what the server holds',
  async (_, route, usePay, userId = 1) => {
    const { hooks, store } = await runHooks(
      () => ({
        pay: usePay(),
        shown: {
          balance: useWalletQuery().wallet.balanceUsd,
          storedBalance: useAppSelector(({ wallet }) => wallet.wallet.balanceUsd),
          latest: useTransactions().transactions[0]?.id,
        },
      }),
      userId,
    )
    await act(() => store.dispatch(getUserWalletDispatcher(userId)))
    const pay = () => act(() => hooks.current.pay().catch(() => undefined))
    const matchesServer = () =>
      waitFor(async () => expect(hooks.current.shown).toEqual(await heldByServer(userId)))

    await matchesServer()
    const before = hooks.current.shown

    standIn.refuse(route, 'Not today')
    await pay()
    await matchesServer()
    expect(hooks.current.shown).toEqual(before)

    const touched: string[] = []
    onUnconfirmed((records) => touched.push(records))
    standIn.garble(route)
    await pay()
    await matchesServer()
    expect(hooks.current.shown).not.toEqual(before)
    // A second try can do no harm.
    expect(touched).toHaveLength(route.endsWith('/cancel') ? 0 : 1)
  },
)

test('a gateway that has lost patience is no refusal, whatever it says', async () => {
  const { hooks } = await runHooks(() => useFundPlanMutation(101))
  const tell = jest.fn()
  onUnconfirmed(tell)
  const timeout = { message: 'Endpoint request timed out' }
  standIn.answer('POST /api/v2/wallets/transfer/plan', timeout, 504)
  await act(() => hooks.current.mutateAsync({ amount: 10 }).catch(() => undefined))
  expect(tell).toHaveBeenCalledWith('plans')
})

test('who has signed in meanwhile hears nothing of a payment that got lost', async () => {
  const { hooks, store } = await runHooks(() => useFundPlanMutation(101))
  const tell = jest.fn()
  onUnconfirmed(tell)
  const answer = standIn.holdAnswer('POST /api/v2/wallets/transfer/plan')
  standIn.garble('POST /api/v2/wallets/transfer/plan')
  const payment = hooks.current.mutateAsync({ amount: 10 })
  await act(() => store.dispatch(setToken('sess_3_1')))
  answer()
  await act(() => payment.catch(() => undefined))
  expect(tell).not.toHaveBeenCalled()
})

async function heldByServer(as: number) {
  const [wallet, transactions] = await Promise.all([
    send({ call: `GET /api/v2/users/${as}/get-wallet`, as }),
    send({ call: 'GET /api/v2/transactions', as }),
  ])
  const balance = wallet.reply.data.wallet.balanceUsd
  return { balance, storedBalance: balance, latest: transactions.reply.data[0].id }
}
