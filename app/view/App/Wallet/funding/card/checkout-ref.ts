import { demand } from '@/api/reply'
import type { TransactionRequestResult } from '@/api/types/wire'

/** A payment with a new card, from the request until its checkout has ended. */
export type CardCheckoutRef = { flutterwaveKey: string; localAmount: number; reference: string }

export const defaultTransactionRef: CardCheckoutRef = {
  flutterwaveKey: '',
  localAmount: 0,
  reference: '',
}

export const toCheckoutRef = (request: TransactionRequestResult): CardCheckoutRef => ({
  flutterwaveKey: demand(request.flutterwave_key),
  localAmount: Number(request.local_amount),
  reference: demand(request.reference),
})
