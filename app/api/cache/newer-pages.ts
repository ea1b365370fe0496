import type { ItemsPage } from '@/api/types/pages'

import { usePages } from './pages'

type Options = {
  limit?: number
  /** Off, the list waits for `refetch`. */
  isAutoFetching?: boolean
}

/** A growing list of the newer API. */
export const useScroller = <Item>(
  fetchPage: (offset: number) => Promise<ItemsPage<Item>>,
  queryKey: string | (string | number)[],
  { limit = 10, isAutoFetching = true }: Options = {},
) =>
  usePages({
    queryKey: [queryKey].flat(),
    fetchPage,
    itemsOf,
    nextOffset: ({ item_count }, pages) => {
      const offset = limit * pages.length
      return offset < item_count ? offset : undefined
    },
    enabled: isAutoFetching,
  })

const itemsOf = <Item>({ items }: ItemsPage<Item>) => items
