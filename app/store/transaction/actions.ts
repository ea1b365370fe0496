import type {
  LegacyBank,
  LegacyBankAccount,
  LegacyRates,
  PaymentTransaction,
  ProcessingFeeQuote,
  Transaction,
} from '@/api/types/money'
import type { MetaPage } from '@/api/types/pages'

import { TRANSACTION_ACTION_TYPES } from './types'

export const setExchangeRateAction = (rates: LegacyRates) => ({
  type: TRANSACTION_ACTION_TYPES.FETCH_EXCHANGE_RATE_SUCCESS,
  rates,
})

export const setProcessingFeesAction = (processingFees: ProcessingFeeQuote) => ({
  type: TRANSACTION_ACTION_TYPES.FETCH_PROCESSING_FEE_SUCCESS,
  processingFees,
})

type TypedAmounts = { nairaValue?: string; dollarValue?: string }

export const setTransactionData = (transactionData: TypedAmounts) => ({
  type: TRANSACTION_ACTION_TYPES.SET_TRANSACTION_DATA,
  transactionData,
})

export const setBanksData = (banks: LegacyBank[]) => ({
  type: TRANSACTION_ACTION_TYPES.FETCH_BANKS_SUCCESS,
  banks,
})

export const setBankAccountsData = (bankAccounts: LegacyBankAccount[]) => ({
  type: TRANSACTION_ACTION_TYPES.FETCH_BANK_ACCOUNTS_SUCCESS,
  bankAccounts,
})

export const initiateTransactionSuccess = (paymentTransaction: PaymentTransaction) => ({
  type: TRANSACTION_ACTION_TYPES.INITIATE_PAYMENT_SUCCESS,
  paymentTransaction,
})

export const deleteBankSuccessAction = (bankId: number | string) => ({
  type: TRANSACTION_ACTION_TYPES.DELETE_BANK_SUCCESS,
  bankId,
})

export const fetchTransactionsSuccessAction = (transactions: MetaPage<Transaction>) => ({
  type: TRANSACTION_ACTION_TYPES.FETCH_TRANSACTIONS_SUCCESS,
  transactions,
})
