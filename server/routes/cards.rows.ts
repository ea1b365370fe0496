import type { Row } from '../test-calls'

const PASSWORD = 'Passw0rd!'

const weekly = { frequency: 'weekly', amount: 20, config: { hour: 0, week_day: 1 } }

export const cardsRows: Row[] = [
  {
    call: 'GET /api/v1/cards/account_1',
    reply: { id: 'card_1', balance: 120.5, is_fundable: true, security: { last_4: '1234' } },
  },
  {
    call: 'GET /api/v1/cards/account_1',
    as: 3,
    status: 404,
    reply: { message: 'Not found' },
  },
  {
    call: 'GET /api/v1/cards/card_1/transactions?offset=20',
    reply: { items: [{ transaction_type: 'DEBIT' }, {}, {}, {}], item_count: 24 },
  },
  {
    call: 'GET /api/v1/cards/account_1',
    before: [{ call: 'PATCH /api/v1/cards/card_1/lock', body: { credential: PASSWORD } }],
    reply: { is_locked: true, is_unlockable: true, is_fundable: false },
  },
  {
    call: 'PATCH /api/v1/cards/card_1/unlock',
    body: { credential: 'password' },
    status: 400,
    reply: { message: 'Incorrect password' },
  },
  {
    call: 'GET /api/v1/cards/account_1',
    before: [{ call: 'POST /api/v1/cards/card_1/config', body: { value: true, details: weekly } }],
    reply: { auto_fund_enabled: true, auto_fund_settings: { ...weekly, auto_fund_enabled: true } },
  },
  {
    call: 'POST /api/v1/cards/card_1/config',
    body: { value: true, details: { ...weekly, config: { hour: 24 } } },
    status: 400,
    reply: { message: 'details.config.hour must be a whole number from 0 to 23' },
  },
  {
    call: 'POST /api/v1/cards/transaction-requests',
    body: { card_id: 'card_1', request_type: 'funding', amount: 20 },
    reply: {},
  },
  { call: 'POST /api/v1/card-requests', as: 3, reply: {} },
  {
    call: 'POST /api/v1/card-requests',
    status: 400,
    reply: { message: 'You already have a card' },
  },
  {
    call: 'GET /api/v1/card-requests/pending',
    as: 3,
    before: [{ call: 'POST /api/v1/card-requests', as: 3 }],
    reply: { owner_id: '3', request_status: 'pending' },
  },
  { call: 'GET /api/v1/card-requests/pending', status: 404, reply: { message: 'Not found' } },
  { call: 'GET /api/v2/cards/user-cards', reply: { data: [] } },
  { call: 'PATCH /api/v2/cards/1', reply: {} },
  { call: 'DELETE /api/v2/cards/1', reply: {} },
]
