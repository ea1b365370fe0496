import { path } from '@/api/path'
import { demand, recordOf } from '@/api/reply'
import type { WalletInfo, WalletStats } from '@/api/types/money'
import type { DataEnvelope } from '@/api/types/pages'
import type { WalletRow } from '@/api/types/wire'
import { apiClient } from '@/services/http'

import { isKnown } from './rows'

export async function fetchWallet(userId: number | string) {
  const reply = await apiClient.get<DataEnvelope<{ wallet: WalletRow }>>(
    path`/users/${userId}/get-wallet`,
  )
  return toWallet(demand(recordOf(reply).wallet))
}

/** Both balances are in dollars. One that is not known counts as 0, so that nobody spends it. */
const toWallet = (row: WalletRow): WalletInfo => ({
  ...row,
  balance: row.balance ?? row.balanceUsd ?? 0,
  balanceUsd: row.balanceUsd ?? row.balance ?? 0,
  totalBalance: row.totalBalance ?? 0,
  interest: row.interest ?? 0,
  isInterestUnknown: row.interestEnabled && !isKnown(row.interest),
})

export async function fetchWalletStats() {
  const stats = recordOf(await apiClient.get<DataEnvelope<WalletStats>>('/auth/stats'))
  // A missing balance must not pass for an empty one, which allows to delete the account.
  demand(stats.totalBalance)
  return { ...stats, percentageChange: stats.percentageChange ?? 0 }
}

type BankTransfer = { walletId: number; payload: object }

/** Never rejects. */
export async function transferToBankAccount({ walletId, payload }: BankTransfer) {
  try {
    const { data } = await apiClient.post<object>(path`/wallets/transfer/${walletId}/bank`, payload)
    return { ...data, requestStatus: 'success' as const }
  } catch (error) {
    const { response } = error as { response?: { data?: { errors?: { message?: string } } } }
    return { requestStatus: 'failed' as const, message: response?.data?.errors?.message }
  }
}
