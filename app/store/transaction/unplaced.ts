import { fetchBanks } from '@/api/older/banks'
import { fetchRates, fetchTransactions, fetchUserBankAccounts } from '@/api/older/transactions'
import { path } from '@/api/path'
import { recordOf } from '@/api/reply'
import type { PaymentTransaction } from '@/api/types/money'
import type { DataEnvelope } from '@/api/types/pages'
import { apiClient } from '@/services/http'
import { requestsOf } from '@/store/requests'
import type { AppThunk } from '@/store/types'

import {
  fetchTransactionsSuccessAction,
  initiateTransactionSuccess,
  setBankAccountsData,
  setBanksData,
  setExchangeRateAction,
  setTransactionData,
} from './actions'
import { TRANSACTION_ACTION_TYPES } from './types'

// What no screen calls: the hooks of `api` do the same for them.

const request = requestsOf(TRANSACTION_ACTION_TYPES)

export const fetchTransactionsDispatcher = (offset: number) =>
  request('FETCH_TRANSACTIONS', {
    send: () => fetchTransactions(offset),
    onSuccess: (page, dispatch) => {
      dispatch(fetchTransactionsSuccessAction(page))
      return { transactionsResponse: page }
    },
    onError: 'Fetch Transactions Error',
  })

export const fetchRatesDispatcher = () =>
  request('FETCH_EXCHANGE_RATE', {
    send: fetchRates,
    onSuccess: (rates, dispatch) => {
      dispatch(setExchangeRateAction(rates))
    },
  })

export const setTransactionDataDispatcher =
  (amounts: Parameters<typeof setTransactionData>[0]): AppThunk =>
  (dispatch) => {
    dispatch(setTransactionData(amounts))
  }

export const fetchBanksDispatcher = () =>
  request('FETCH_BANKS', {
    send: fetchBanks,
    onSuccess: (banks, dispatch) => {
      dispatch(setBanksData(banks))
    },
    onError: 'Fetch Banks Error',
  })

export const getUserBankAccounts = () =>
  request('FETCH_BANK_ACCOUNTS', {
    send: fetchUserBankAccounts,
    onSuccess: (accounts, dispatch) => {
      dispatch(setBankAccountsData(accounts))
    },
    onError: 'Fetch Banks Error',
  })

export const initiateTransactionDispatcher = (payment: object) =>
  request('INITIATE_PAYMENT', {
    moves: 'wallet',
    send: () => apiClient.post<DataEnvelope<PaymentTransaction>>('/transactions/initiate', payment),
    onSuccess: (reply, dispatch) => {
      const response = recordOf(reply)
      dispatch(initiateTransactionSuccess(response))
      return { response }
    },
    onError: 'Payment Error',
  })

export const savePaymentDispatcher = ({ id, reference }: { id: number; reference: string }) =>
  request('SAVE_PAYMENT', {
    moves: 'wallet',
    send: () => apiClient.post(path`/transactions/${id}/save`, { paymentRef: reference }),
    onSuccess: (_, dispatch) => {
      dispatch({ type: TRANSACTION_ACTION_TYPES.SAVE_PAYMENT_SUCCESS })
    },
    onError: 'Payment Error',
  })
