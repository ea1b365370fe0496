import type {
  LegacyBank,
  LegacyBankAccount,
  LegacyRates,
  PaymentTransaction,
  ProcessingFeeQuote,
  Transaction,
} from '@/api/types/money'
import type { MetaPage } from '@/api/types/pages'
import type { RequestStatus } from '@/services/helpers/requests'
import { addPage } from '@/store/pages'
import { progressOf, replace, sliceReducer } from '@/store/slice-reducer'

import { TRANSACTION_ACTION_TYPES } from './types'

type TransactionState = {
  rates: Partial<LegacyRates>
  requestStatus: RequestStatus
  processingFees: ProcessingFeeQuote
  /** The two amounts as they are typed. */
  transactionData: { nairaValue: string; dollarValue: string }
  banks: LegacyBank[]
  bankAccounts: LegacyBankAccount[]
  /** The account that is being confirmed. */
  bankAccountData: Omit<LegacyBankAccount, 'createdAt'>
  paymentTransaction: PaymentTransaction
  transactions: { meta: Partial<MetaPage<Transaction>['meta']>; transactions: Transaction[] }
  transaction: Partial<Transaction>
}

export const initialState: TransactionState = {
  rates: {},
  requestStatus: 'idle',
  processingFees: {
    amountUsd: 0,
    amountLocalCurr: 0,
    maxPayableLocalCurr: 0,
    maxFeeLocalCurr: 0,
    maxFeeUsd: 0,
    maxPayableUsd: 0,
  },
  transactionData: { nairaValue: '', dollarValue: '' },
  banks: [],
  bankAccounts: [],
  bankAccountData: {
    id: 0,
    bankId: 0,
    accountName: '',
    accountNumber: '',
    bankName: '',
    bank: { id: 0, name: '', code: '', country: '', rubiesCode: '' },
  },
  paymentTransaction: {
    id: 0,
    reference: '',
    paymentOption: '',
    amount: '',
    amountLocalCurr: '',
    amountUsd: '',
    paymentType: '',
    key: '',
    provider: '',
  },
  transactions: { meta: { limit: 0, offset: 0, total: 0 }, transactions: [] },
  transaction: {},
}

/** The server lists a page's items under either name. */
type TransactionPage = Partial<MetaPage<Transaction>> & { transactions?: Transaction[] }

export const transactionReducer = sliceReducer<TransactionState>(
  initialState,
  {
    [TRANSACTION_ACTION_TYPES.FETCH_EXCHANGE_RATE_SUCCESS]: replace('rates'),
    [TRANSACTION_ACTION_TYPES.FETCH_PROCESSING_FEE_SUCCESS]: replace('processingFees'),
    [TRANSACTION_ACTION_TYPES.FETCH_BANKS_SUCCESS]: replace('banks'),
    [TRANSACTION_ACTION_TYPES.FETCH_BANK_ACCOUNTS_SUCCESS]: replace('bankAccounts'),
    [TRANSACTION_ACTION_TYPES.INITIATE_PAYMENT_SUCCESS]: replace('paymentTransaction'),
    [TRANSACTION_ACTION_TYPES.FETCH_TRANSACTION_SUCCESS]: replace('transaction'),
    [TRANSACTION_ACTION_TYPES.CANCEL_TRANSACTION_SUCCESS]: ({ transaction }) => ({
      transaction: { ...transaction, status: 'canceled' },
    }),
    [TRANSACTION_ACTION_TYPES.FETCH_TRANSACTIONS_SUCCESS]: (
      { transactions: loaded },
      { transactions: page }: { transactions: TransactionPage },
    ) => ({
      transactions: {
        meta: page.meta ?? {},
        transactions: addPage(loaded.transactions, {
          items: page.transactions ?? page.data,
          meta: page.meta,
        }),
      },
    }),

    [TRANSACTION_ACTION_TYPES.RESOLVE_BANK_SUCCESS]: (
      { bankAccounts },
      { bankAccountData: found }: { bankAccountData: LegacyBankAccount },
    ) => ({
      bankAccounts: bankAccounts.some((account) => isSameAccount(account, found))
        ? bankAccounts
        : [...bankAccounts, found],
    }),
    [TRANSACTION_ACTION_TYPES.RESOLVE_BANK_ERROR]: () => ({ requestStatus: 'idle' }),
    [TRANSACTION_ACTION_TYPES.DELETE_BANK_SUCCESS]: (
      { bankAccounts },
      { bankId }: { bankId: number | string },
    ) => ({ bankAccounts: bankAccounts.filter(({ id }) => id !== Number(bankId)) }),
    [TRANSACTION_ACTION_TYPES.SET_EXISTING_BANK_DATA]: (
      _,
      { bankAccountData }: Pick<TransactionState, 'bankAccountData'>,
    ) => ({ bankAccountData, requestStatus: 'success' }),

    [TRANSACTION_ACTION_TYPES.SET_TRANSACTION_DATA]: (
      state,
      { transactionData }: { transactionData: Partial<TransactionState['transactionData']> },
    ) => ({ transactionData: { ...state.transactionData, ...transactionData } }),
    [TRANSACTION_ACTION_TYPES.RESET_TRANSACTION_STATE]: () => ({ requestStatus: 'idle' }),
  },
  progressOf(TRANSACTION_ACTION_TYPES, {
    except: ['SAVE_PAYMENT_REQUEST', 'SAVE_PAYMENT_SUCCESS', 'SAVE_PAYMENT_ERROR'],
  }),
)

const isSameAccount = (one: LegacyBankAccount, other: LegacyBankAccount) =>
  one.bankId === other.bankId && one.accountNumber === other.accountNumber
