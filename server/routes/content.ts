import type { LegacyFeed } from '@/api/types/content'

import { ARTICLES, CAMPAIGNS, HIGHLIGHTED_ARTICLE } from '../articles'
import { CONFIG } from '../catalogues'
import { createRoutes, filledText, idOf, itemsPage, metaPage, number, readBody } from '../http'
import { found } from '../refuse'
import { findById } from '../store'
import { isSame } from '../values'

export const content = createRoutes()

content.get('/api/v1/config', (call) => {
  const { entity, filter_key: key, filter_value: value = '' } = call.req.query()
  const catalogues = new Map<string, object[]>(Object.entries(CONFIG))
  const rows = catalogues.get(filledText(entity, 'entity')) ?? []
  if (!key) return call.json(rows)
  return call.json(
    rows.filter((row) => isSame(String(new Map(Object.entries(row)).get(key) ?? ''), value)),
  )
})

content.get('/api/v1/campaigns', (call) => call.json(CAMPAIGNS))

content.get('/api/v1/articles', (call) => call.json(itemsPage(call, ARTICLES)))

content.get('/api/v1/articles/highlighted', (call) => call.json(found(HIGHLIGHTED_ARTICLE)))

content.get('/api/v1/articles/:id', (call) => {
  const id = call.req.param('id')
  return call.json(found(ARTICLES.find((each) => String(each.id) === id || each.public_id === id)))
})

content.get('/api/v2/notifications', (call) =>
  call.json(metaPage(call, call.get('caller').notifications)),
)

content.put('/api/v2/notifications', (call) => {
  // Only ever one, whatever its name says.
  const { ids } = readBody(call, { ids: number })
  findById(call.get('caller').notifications, ids).status = 'read'
  return call.json({})
})

const FEEDS = ARTICLES.map((article): LegacyFeed => ({
  id: article.id,
  title: article.title,
  thumbnail: article.background_image,
  createdAt: article.created_at,
  article,
}))

content.get('/api/v2/feeds', (call) => call.json(metaPage(call, FEEDS)))

content.get('/api/v2/feeds/:id', (call) => call.json({ data: findById(FEEDS, idOf(call)) }))
