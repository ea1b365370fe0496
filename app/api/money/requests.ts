import { isUnconfirmed } from '@/api/cache/isUnconfirmed'
import { statusOf } from '@/api/cache/statusOf'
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

// Confirmations

/** `open` is a payment of which nobody knows yet whether it will arrive. */
export type Completion = 'paid' | 'failed' | 'open'

const MOST_ASKS = 3
const PAUSE = 1500

/** Asks again while the answer is open or lost: that pays nothing twice, unlike a new payment. */
async function complete(ask: () => Promise<Completion>, asksLeft = MOST_ASKS): Promise<Completion> {
  const completion = await ask().catch((error): Completion => {
    // Asked too often, the server has not looked at the payment either.
    if (isUnconfirmed(error) || statusOf(error) === 429) return 'open'
    throw error
  })
  if (completion !== 'open' || asksLeft === 1) return completion

  await new Promise((resume) => setTimeout(resume, PAUSE))
  return complete(ask, asksLeft - 1)
}

const askToComplete = (key: string, body?: { provider_reference: string }) =>
  newApiClient.put<TransactionRequestResult>(path`/transaction-requests/${key}/complete`, body)

function toCompletion(status = 'pending'): Completion {
  if (status === 'successful') return 'paid'
  return status.startsWith('pending') ? 'open' : 'failed'
}

/** Takes the request's reference. */
export const useConfirmTransaction = () =>
  useMoneyMutation('confirm-transaction', (reference: string) =>
    complete(async () => toCompletion(bodyOf(await askToComplete(reference)).status)),
  )

type BankPayment = {
  /** The requests that it may pay, the likeliest first. */
  transactionIds: string[]
  /** The bank's own name for the payment. */
  provider_reference: string
}

async function confirmBankPayment({ transactionIds, provider_reference }: BankPayment) {
  let refusal: unknown
  for (const transactionId of transactionIds) {
    try {
      const completion = await complete(async () => {
        const reply = await askToComplete(transactionId, { provider_reference })
        // Here an answer without a status means paid, even one that is empty.
        return toCompletion((reply.data && bodyOf(reply).status) || 'successful')
      })
      return { transactionId, completion }
    } catch (error) {
      // The payment belongs to another request. If none takes it, the likeliest one's reason counts.
      refusal ??= error
    }
  }
  throw refusal
}

/** For pay-by-bank, which goes by the request's id. */
export const useConfirmVolumeTransaction = () =>
  useMoneyMutation('confirm-transaction', confirmBankPayment)

/** Takes the transaction's id and its `uuid`, which is missing until it has loaded. */
export const useCancelTransaction = (transactionId: number | string, requestKey = '') =>
  useMoneyMutation(
    `cancel-transaction-${transactionId}`,
    () => newApiClient.patch(path`/transaction-requests/${requestKey}/cancel`),
    { isRepeatable: () => true },
  )
