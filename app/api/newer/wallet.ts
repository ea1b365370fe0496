import type { TransactionRequest, TransactionRequestResult } from '@/api/types/wire'
import { newApiClient } from '@/services/http'

export async function initiateTransactionRequest(request: TransactionRequest) {
  const { data } = await newApiClient.post<TransactionRequestResult>(
    '/transaction-requests',
    request,
  )
  return data
}

/** Takes the new state. */
export async function toggleWalletInterest(body: { value: boolean }) {
  const { data } = await newApiClient.patch<object>('/wallets/toggle-interest', body)
  return data
}
