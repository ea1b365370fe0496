/*
 * Builds the action that brings loaded cards to the card reducer.
 */
import type { LegacyCard } from './reducer'
import { CARD_ACTION_TYPES } from './types'

export const fetchCardsSuccess = (cards: LegacyCard[]) => ({
  type: CARD_ACTION_TYPES.GET_USER_CARDS_SUCCESS,
  cards,
})
