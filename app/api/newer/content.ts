import { path } from '@/api/path'
import { bodyOf, listOf, pageOf } from '@/api/reply'
import type { Article } from '@/api/types/content'
import type { ItemsPage } from '@/api/types/pages'
import type { ArticleRow, CampaignRow } from '@/api/types/wire'
import { newApiClient } from '@/services/http'

export const getCampaigns = async () => listOf(await newApiClient.get<CampaignRow[]>('/campaigns'))

export async function fetchFeeds(offset: number): Promise<ItemsPage<Article>> {
  const page = pageOf(
    await newApiClient.get<ItemsPage<ArticleRow>>('/articles', { params: { offset, limit: 10 } }),
  )
  return { ...page, items: page.items.map(toArticle) }
}

export const fetchFeed = async (id: number | string) =>
  toArticle(bodyOf(await newApiClient.get<ArticleRow>(path`/articles/${id}`)))

/** Rejects with status 404 when no article is highlighted. */
export const fetchHighlightedFeed = async () =>
  toArticle(bodyOf(await newApiClient.get<ArticleRow>('/articles/highlighted')))

const toArticle = (row: ArticleRow): Article => ({
  ...row,
  title: row.title ?? '',
  excerpt: row.excerpt ?? '',
  content: row.content ?? [],
})
