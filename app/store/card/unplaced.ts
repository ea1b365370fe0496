/*
 * Loads, links and deletes cards, and passes each success on to the card reducer. Every dispatcher
 * pairs an HTTP call with the action that follows it, so the stored cards change only after the
 * server has answered.
 */
import { path } from '@/api/path'
import { recordOf } from '@/api/reply'
import type { DataEnvelope } from '@/api/types/pages'
import { apiClient } from '@/services/http'
import { requestsOf } from '@/store/requests'

import { fetchCardsSuccess } from './actions'
import type { CardId, LegacyCard } from './reducer'
import { CARD_ACTION_TYPES } from './types'

// What no screen calls: the hooks of `api` do the same for them.

const request = requestsOf(CARD_ACTION_TYPES)

export const fetchUserCardsDispatcher = () =>
  request('GET_USER_CARDS', {
    send: () => apiClient.get<DataEnvelope<LegacyCard[]>>('/cards/user-cards'),
    onSuccess: (reply, dispatch) => {
      // The reply wraps the cards in an envelope; the action takes the bare list.
      dispatch(fetchCardsSuccess(recordOf(reply)))
    },
  })

export const linkCardToWalletDispatcher = (cardId: CardId) =>
  request('LINK_CARD_TO_WALLET', {
    send: () => apiClient.patch(path`/cards/${cardId}`),
    onSuccess: (_, dispatch) => {
      dispatch({ type: CARD_ACTION_TYPES.LINK_CARD_TO_WALLET_SUCCESS, cardId })
    },
    onError: 'Link Card Error',
  })

export const deleteCardDispatcher = (cardId: CardId) =>
  request('DELETE_USER_CARD', {
    send: () => apiClient.delete(path`/cards/${cardId}`),
    onSuccess: (_, dispatch) => {
      // The reply is not read. The id that was passed in is enough for the reducer to drop the
      // card, without loading the list again.
      dispatch({ type: CARD_ACTION_TYPES.DELETE_USER_CARD_SUCCESS, cardId })
    },
    onError: 'Deletion Error',
  })
