import { statusOf } from '@/api/cache/statusOf'
import { path } from '@/api/path'
import { bodyOf, pageOf } from '@/api/reply'
import type { ItemsPage } from '@/api/types/pages'
import type {
  AutoFundRequest,
  CardRequest,
  CardTransactionItem,
  CardTransferRequest,
  VirtualCard,
} from '@/api/types/wire'
import { newApiClient } from '@/services/http'

/** Null when the user has no card. */
export const getVirtualCard = (accountUuid: string) =>
  orNull(async () => bodyOf(await newApiClient.get<VirtualCard>(path`/cards/${accountUuid}`)))

/** The request that the user waits for, or null. */
export const getVirtualCardState = () =>
  orNull(
    async () => (await newApiClient.get<CardRequest | null>('/card-requests/pending')).data || null,
  )

async function orNull<Answer>(load: () => Promise<Answer>) {
  try {
    return await load()
  } catch (error) {
    if (statusOf(error) === 404) return null
    throw error
  }
}

export const getCardTransaction = async (id: string, offset: number) =>
  pageOf(
    await newApiClient.get<ItemsPage<CardTransactionItem | null>>(path`/cards/${id}/transactions`, {
      params: { offset },
    }),
  )

export const requestCard = () => newApiClient.post('/card-requests')

export type CardAction = {
  id: string
  action: 'lock' | 'unlock' | 'deactivate'
  /** The password of the account. */
  credential: string
}

export const takeActionOnCard = ({ id, action, credential }: CardAction) =>
  newApiClient.patch(path`/cards/${id}/${action}`, { credential })

export const initiateVirtualCardTransaction = (request: CardTransferRequest) =>
  newApiClient.post('/cards/transaction-requests', request)

export const autoFund = (cardId: string, request: AutoFundRequest) =>
  newApiClient.post(path`/cards/${cardId}/config`, request)
