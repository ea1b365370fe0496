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
    nextOffset: ({ items, item_count }, pages) => {
      const offset = limit * pages.length
      // Where the length is not known, a page that is not full is the last.
      const total = item_count ?? (items.length < limit ? 0 : Infinity)
      return offset < total ? offset : undefined
    },
    enabled: isAutoFetching,
  })

const itemsOf = <Item>({ items }: ItemsPage<Item>) => items
