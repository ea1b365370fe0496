/*
 * Loads a page of feeds or a single feed and hands it to the feeds reducer. Both dispatchers
 * unwrap the reply while sending, so the success step gets the page or feed itself and only has to
 * dispatch it.
 */
import { path } from '@/api/path'
import { bodyOf, recordOf } from '@/api/reply'
import type { LegacyFeed } from '@/api/types/content'
import type { DataEnvelope, MetaPage } from '@/api/types/pages'
import { apiClient } from '@/services/http'
import { requestsOf } from '@/store/requests'

import { FeedsType } from './types'

// What no screen calls: the hooks of `api` do the same for them.

const request = requestsOf(FeedsType)
/**
 * Shared by both requests, so that the list and the single feed ask for the article alike.
 */
const WITH_ARTICLE = { params: { $include: 'article' } }

export const fetchFeedsActionSuccess = (feeds: MetaPage<LegacyFeed>) => ({
  type: FeedsType.FETCH_FEEDS_SUCCESS,
  feeds,
})

export const fetchFeedActionSuccess = (feed: LegacyFeed) => ({
  type: FeedsType.FETCH_FEED_SUCCESS,
  feed,
})

export const fetchFeedsDispatcher = () =>
  request('FETCH_FEEDS', {
    // The page is the whole body, since its `meta` is stored along with the rows. A single feed
    // lies in an envelope and is taken out of it instead.
    send: async () => bodyOf(await apiClient.get<MetaPage<LegacyFeed>>('/feeds', WITH_ARTICLE)),
    onSuccess: (page, dispatch) => {
      dispatch(fetchFeedsActionSuccess(page))
    },
  })

export const fetchFeedDispatcher = (feedId: LegacyFeed['id']) =>
  request('FETCH_FEED', {
    send: async () =>
      recordOf(await apiClient.get<DataEnvelope<LegacyFeed>>(path`/feeds/${feedId}`, WITH_ARTICLE)),
    onSuccess: (feed, dispatch) => {
      dispatch(fetchFeedActionSuccess(feed))
    },
  })
