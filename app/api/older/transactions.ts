import { path } from '@/api/path'
import { bodyOf, demand, pageOf, recordOf } from '@/api/reply'
import type {
  Amount,
  LegacyBankAccount,
  LegacyRates,
  ProcessingFeeQuote,
  Transaction,
} from '@/api/types/money'
import type { DataEnvelope, MetaPage } from '@/api/types/pages'
import { apiClient } from '@/services/http'

export const fetchTransactions = async (offset: number) =>
  pageOf(
    await apiClient.get<MetaPage<Transaction>>('/transactions', { params: { $offset: offset } }),
  )

/** Gives their number, not a list. Without it nobody knows that there are none. */
export async function fetchPendingWithdrawals() {
  const reply = await apiClient.get<{ total: number }>('/transactions', {
    params: { status: 'pending withdrawals' },
  })
  return { total: demand(bodyOf(reply).total) }
}

export const fetchTransaction = async (id: number | string) =>
  demand(
    bodyOf(await apiClient.get<{ transaction: Transaction }>(path`/transaction/${id}`)).transaction,
  )

export const fetchRates = async () =>
  recordOf(await apiClient.get<DataEnvelope<LegacyRates>>('/transactions/exchange-rate'))

export const fetchProcessingFees = async (amount: Amount) =>
  recordOf(
    await apiClient.get<DataEnvelope<ProcessingFeeQuote>>('/transactions/processing-fee', {
      params: { amount },
    }),
  )

export const fetchUserBankAccounts = async () =>
  demand(
    bodyOf(await apiClient.get<{ accounts: LegacyBankAccount[] }>('/bank-accounts/user-accounts'))
      .accounts,
  )
