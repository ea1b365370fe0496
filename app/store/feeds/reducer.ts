/*
 * Keeps the page of feeds and the single feed that were loaded last, with the status of their
 * requests. Page and feed are separate: loading one does not touch the other.
 */
import type { LegacyFeed } from '@/api/types/content'
import type { MetaPage } from '@/api/types/pages'
import type { RequestStatus } from '@/services/helpers/requests'
import { progressOf, replace, sliceReducer } from '@/store/slice-reducer'

import { FeedsType } from './types'

type FeedsState = {
  requestStatus: RequestStatus
  /** The page that was loaded last. */
  feeds: MetaPage<LegacyFeed>
  /**
   * Empty until a first feed has loaded, so any field may be missing.
   */
  feed: Partial<LegacyFeed>
}

export const initialState: FeedsState = {
  requestStatus: 'idle',
  feeds: { data: [], meta: { limit: 0, offset: 0, total: 0 } },
  feed: {},
}

export const feedsReducer = sliceReducer<FeedsState>(
  initialState,
  {
    [FeedsType.FETCH_FEEDS_SUCCESS]: replace('feeds'),
    [FeedsType.FETCH_FEED_SUCCESS]: replace('feed'),
  },
  progressOf(FeedsType),
)
