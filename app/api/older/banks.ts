import { bodyOf, demand, recordOf } from '@/api/reply'
import type { LegacyBank, LegacyBankAccount } from '@/api/types/money'
import type { DataEnvelope } from '@/api/types/pages'
import { apiClient } from '@/services/http'

type BankAccountRequest = {
  accountNumber: string
  bankId: number
  currency?: string
  country?: string
}

export async function fetchBanks() {
  const reply = await apiClient.get<{ banks: LegacyBank[] }>('/bank-accounts/get-banks')
  return demand(bodyOf(reply).banks).filter(({ name }) => name)
}

/** Saves the account, once the bank knows it. */
export async function resolveBank(request: BankAccountRequest) {
  const { data } = await apiClient.post<object>('/bank-accounts/create-account', request)
  return data
}

export async function findBank(request: BankAccountRequest) {
  const reply = await apiClient.post<DataEnvelope<DataEnvelope<LegacyBankAccount>>>(
    '/bank-accounts/resolve',
    request,
  )
  return demand(recordOf(reply).data)
}
