import { path } from '@/api/path'
import { bodyOf, listOf, pageOf } from '@/api/reply'
import type { Article } from '@/api/types/content'
import type { ItemsPage } from '@/api/types/pages'
import type { CampaignRow } from '@/api/types/wire'
import { newApiClient } from '@/services/http'

export const getCampaigns = async () => listOf(await newApiClient.get<CampaignRow[]>('/campaigns'))

export const fetchFeeds = async (offset: number) =>
  pageOf(await newApiClient.get<ItemsPage<Article>>('/articles', { params: { offset, limit: 10 } }))

export const fetchFeed = async (id: number | string) =>
  bodyOf(await newApiClient.get<Article>(path`/articles/${id}`))

/** Rejects with status 404 when no article is highlighted. */
export const fetchHighlightedFeed = async () =>
  bodyOf(await newApiClient.get<Article>('/articles/highlighted'))
