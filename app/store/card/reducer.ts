/*
 * Keeps the cards of the older API and the status of the requests about them. Loading replaces the
 * list, while linking and deleting work on the list at hand from the card's id. These handlers
 * return only the cards and leave the status alone.
 */
import type { RequestStatus } from '@/services/helpers/requests'
import { progressOf, replace, sliceReducer } from '@/store/slice-reducer'

import { CARD_ACTION_TYPES } from './types'

/** A card of the older API. The default one pays when the wallet holds too little. */
export type LegacyCard = { id: number; isDefault: boolean }

export type CardId = LegacyCard['id'] | string

type CardState = { cards: LegacyCard[]; requestStatus: RequestStatus }

export const initialState: CardState = { cards: [], requestStatus: 'idle' }

export const cardsReducer = sliceReducer<CardState>(
  initialState,
  {
    [CARD_ACTION_TYPES.GET_USER_CARDS_SUCCESS]: replace('cards'),
    [CARD_ACTION_TYPES.LINK_CARD_TO_WALLET_SUCCESS]: (
      { cards },
      { cardId }: { cardId: CardId },
    ) => ({
      cards: cards.map((card) => ({ ...card, isDefault: card.id === cardId })),
    }),
    // The id may come as text while cards hold numbers: "7" becomes 7 and card 7 drops out. An id
    // that no card has removes nothing.
    [CARD_ACTION_TYPES.DELETE_USER_CARD_SUCCESS]: ({ cards }, { cardId }: { cardId: CardId }) => ({
      cards: cards.filter(({ id }) => id !== Number(cardId)),
    }),
  },
  progressOf(CARD_ACTION_TYPES),
)
