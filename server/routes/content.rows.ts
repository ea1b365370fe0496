import type { Row } from '../test-calls'

export const contentRows: Row[] = [
  {
    call: 'GET /api/v1/config?entity=currency&filter_key=symbol&filter_value=NGN',
    reply: [{ symbol: 'ngn', buy_rate: 1500 }],
  },
  {
    call: 'GET /api/v1/config?entity=identity_type&filter_key=country&filter_value=ke',
    reply: [{ code: 'national_id' }],
  },
  { call: 'GET /api/v1/config?entity=nothing', reply: [] },
  {
    call: 'GET /api/v1/campaigns',
    reply: [{ campaign_type: 'video' }, { campaign_type: 'article' }, { campaign_type: 'image' }],
  },
  {
    call: 'GET /api/v1/articles?offset=20&limit=10',
    reply: { items: [{ id: 21 }, { id: 22 }, { id: 23 }], item_count: 23 },
  },
  { call: 'GET /api/v1/articles/highlighted', reply: { id: 23 } },
  {
    call: 'GET /api/v1/articles/article-4',
    reply: { id: 4, content: { url: expect.any(String) } },
  },
  { call: 'GET /api/v1/articles/99', status: 404, reply: { message: 'Not found' } },
  {
    call: 'GET /api/v2/notifications?%24offset=10',
    reply: { data: [{ id: 402 }, { id: 401 }], meta: { total: 12, offset: 10, limit: 10 } },
  },
  {
    before: [{ call: 'PUT /api/v2/notifications', body: { ids: '412' } }],
    call: 'GET /api/v2/notifications?%24limit=2',
    reply: {
      data: [
        { id: 412, status: 'read' },
        { id: 411, status: 'unread' },
      ],
    },
  },
  { call: 'PUT /api/v2/notifications', body: { ids: '412' }, reply: {} },
  {
    call: 'GET /api/v2/feeds?%24include=article&%24limit=1',
    reply: { data: [{ id: 1, article: { public_id: 'article-1' } }] },
  },
  { call: 'GET /api/v2/feeds/2?%24include=article', reply: { data: { id: 2 } } },
]
