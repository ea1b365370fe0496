import {
  type InfiniteData,
  type QueryKey,
  useInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query'
import { useMemo, useState } from 'react'

import { withStatus } from './withStatus'

type Pages<Page, Item> = {
  queryKey: QueryKey
  fetchPage: (offset: number) => Promise<Page>
  itemsOf: (page: Page) => Item[]
  /** Nothing after the last page. */
  nextOffset: (page: Page, pages: Page[]) => number | undefined
  enabled?: boolean
}

/** A list that loads page by page as the user scrolls down. */
export function usePages<Page, Item>({
  queryKey,
  fetchPage,
  itemsOf,
  nextOffset,
  enabled,
}: Pages<Page, Item>) {
  const keepFirstPage = useKeepFirstPage(queryKey)
  // Whoever comes back begins at the top: pages further down would be reloaded for nothing.
  useState(() => keepFirstPage({ isShown: false }))
  const [refreshing, setRefreshing] = useState(false)

  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => fetchPage(pageParam),
    initialPageParam: 0,
    getNextPageParam: nextOffset,
    enabled,
  })
  const { data: loaded, hasNextPage, isFetching, fetchNextPage, refetch } = query
  const data = useMemo(() => loaded?.pages.flatMap(itemsOf) ?? [], [loaded, itemsOf])

  const onRefresh = async () => {
    setRefreshing(true)
    keepFirstPage({ isShown: true })
    await refetch()
    setRefreshing(false)
  }

  return {
    ...withStatus(query),
    data,
    refreshing,
    onRefresh,
    /** For the list's end; it is reached again and again while a page loads. */
    handleLoadMore: () => {
      if (hasNextPage && !isFetching) void fetchNextPage()
    },
  }
}

function useKeepFirstPage(queryKey: QueryKey) {
  const cache = useQueryClient()

  return ({ isShown }: { isShown: boolean }) => {
    const query = cache.getQueryCache().find<InfiniteData<unknown>>({ queryKey, exact: true })
    const { data, dataUpdatedAt } = query?.state ?? {}
    if (!data || data.pages.length < 2 || (!isShown && query?.getObserversCount())) return
    cache.setQueryData<InfiniteData<unknown>>(
      queryKey,
      { pages: data.pages.slice(0, 1), pageParams: data.pageParams.slice(0, 1) },
      { updatedAt: dataUpdatedAt },
    )
  }
}
