import { statusOf } from '@/api/cache/statusOf'
import { path } from '@/api/path'
import { pageOf } from '@/api/reply'
import type { ItemsPage } from '@/api/types/pages'
import type {
  AutoFundRequest,
  CardRequest,
  CardTransactionItem,
  CardTransferRequest,
  VirtualCard,
} from '@/api/types/wire'
import { newApiClient } from '@/services/http'

/** Rejects with status 404 when the user has no card. */
export async function getVirtualCard(accountUuid: string) {
  const { data } = await newApiClient.get<VirtualCard | null>(path`/cards/${accountUuid}`)
  return data || null
}

/** The request that the user waits for, or null. */
export async function getVirtualCardState() {
  try {
    const { data } = await newApiClient.get<CardRequest | null>('/card-requests/pending')
    return data || null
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

type CardAction = {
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
