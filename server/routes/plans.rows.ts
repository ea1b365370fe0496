import type { Row } from '../test-calls'

export const plansRows: Row[] = [
  {
    call: 'GET /api/v2/user-plans?%24offset=10&%24limit=10',
    reply: { data: [{ id: 111 }, { id: 112 }], meta: { total: 12, offset: 10, limit: 10 } },
  },
  {
    call: 'GET /api/v2/asset-classes',
    reply: { data: [{ longName: 'Stocks' }, { longName: 'Real Estate' }, { id: 4 }] },
  },
]
