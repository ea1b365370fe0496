import { CARD_ACTION_TYPES } from './card/types'
import { rootReducer } from './root-reducer'
import { ServerNotificationsTypes } from './server-notifications/types'
import { TRANSACTION_ACTION_TYPES } from './transaction/types'
import type { RootState } from './types'
import { WALLET_ACTION_TYPES } from './wallet/types'

const wallet = (balanceUsd: number) => ({
  type: WALLET_ACTION_TYPES.GET_USER_WALLET_SUCCESS,
  wallet: { id: 1, balanceUsd },
})

const withdrawal = (amount: number | string, hasMatured: boolean) => ({
  type: WALLET_ACTION_TYPES.WITHDRAW_TO_WALLET_FROM_PLAN_SUCCESS,
  amount,
  hasMatured,
})

const cards = {
  type: CARD_ACTION_TYPES.GET_USER_CARDS_SUCCESS,
  cards: [
    { id: 3, isDefault: true },
    { id: 7, isDefault: false },
  ],
}

const transactions = (page: object) => ({
  type: TRANSACTION_ACTION_TYPES.FETCH_TRANSACTIONS_SUCCESS,
  transactions: page,
})

test.each([
  [
    'money that leaves a plan early is charged 5 %',
    [wallet(100), withdrawal('100', false)],
    { wallet: { wallet: { id: 1, balanceUsd: '195.00' } } },
  ],
  [
    'money of a matured plan is not charged',
    [wallet(100), withdrawal(100, true)],
    { wallet: { wallet: { balanceUsd: '200.00' } } },
  ],
  [
    'a wallet that was never loaded counts from 0',
    [withdrawal(0.1, false)],
    { wallet: { wallet: { balanceUsd: '0.10' } } },
  ],
  [
    'only one card is the default one',
    [cards, { type: CARD_ACTION_TYPES.LINK_CARD_TO_WALLET_SUCCESS, cardId: 7 }],
    {
      card: {
        cards: [
          { id: 3, isDefault: false },
          { id: 7, isDefault: true },
        ],
      },
    },
  ],
  [
    'a card is deleted by the text of its id too',
    [cards, { type: CARD_ACTION_TYPES.DELETE_USER_CARD_SUCCESS, cardId: '3' }],
    { card: { cards: [{ id: 7 }] } },
  ],
  [
    'pages of transactions are joined, whatever name the server gives the list',
    [
      transactions({ meta: { offset: 0 }, transactions: [{ id: 1 }] }),
      transactions({ meta: { offset: 10 }, data: [{ id: 2 }] }),
    ],
    { transaction: { transactions: { transactions: [{ id: 1 }, { id: 2 }] } } },
  ],
  [
    'reading a notification marks it alone',
    [
      {
        type: ServerNotificationsTypes.FETCH_USER_NOTIFICATIONS_SUCCESS,
        userNotifications: {
          data: [
            { id: 1, status: 'unread' },
            { id: 2, status: 'unread' },
          ],
          meta: { offset: 0 },
        },
      },
      { type: ServerNotificationsTypes.READ_USER_NOTIFICATIONS_SUCCESS, id: 2 },
    ],
    {
      serverNotifications: {
        userNotifications: { data: [{ status: 'unread' }, { status: 'read' }] },
      },
    },
  ],
])('%s', (_, actions, expected) => {
  expect(actions.reduce<RootState | undefined>(rootReducer, undefined)).toMatchObject(expected)
})
