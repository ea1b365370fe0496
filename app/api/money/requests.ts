import { initiateTransactionRequest } from '@/api/newer/wallet'
import { path } from '@/api/path'
import { bodyOf } from '@/api/reply'
import type { WalletType } from '@/api/types/money'
import type { TransactionRequest, TransactionRequestResult } from '@/api/types/wire'
import { newApiClient } from '@/services/http'

import { useMoneyMutation } from './useMoneyMutation'

/** Takes a whole request. For each way of paying but crypto there is a hook that takes less. */
export const useInitiateTransactionRequestMutation = () =>
  useMoneyMutation('initiateTransactionRequest', initiateTransactionRequest)

type Withdrawal = Omit<TransactionRequest, 'request_type' | 'wallet_type'>

export const useWithdrawal = (mutationKey: string, wallet_type: WalletType) =>
  useMoneyMutation(mutationKey, (withdrawal: Withdrawal) =>
    initiateTransactionRequest({ ...withdrawal, request_type: 'withdrawal', wallet_type }),
  )

/** The answer says what to pay and where: without one, nothing may look as if it had begun. */
export const startFunding = async (request: TransactionRequest) =>
  bodyOf({ data: await initiateTransactionRequest(request) })

// Confirmations: money has arrived only if the status of the answer is "successful".

const complete = async (key: string, body?: { provider_reference: string }) =>
  bodyOf(
    await newApiClient.put<TransactionRequestResult>(
      path`/transaction-requests/${key}/complete`,
      body,
    ),
  )

/** Takes the request's reference. */
export const useConfirmTransaction = () =>
  useMoneyMutation('confirm-transaction', (reference: string) => complete(reference))

type PayByBank = { transactionId: string; provider_reference: string }

/** For pay-by-bank, which goes by the request's id. */
export const useConfirmVolumeTransaction = () =>
  useMoneyMutation('confirm-transaction', ({ transactionId, provider_reference }: PayByBank) =>
    complete(transactionId, { provider_reference }),
  )

/** Takes the transaction's id and its `uuid`, which is missing until it has loaded. */
export const useCancelTransaction = (transactionId: number | string, requestKey = '') =>
  useMoneyMutation(`cancel-transaction-${transactionId}`, () =>
    newApiClient.patch(path`/transaction-requests/${requestKey}/cancel`),
  )
