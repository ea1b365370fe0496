import type { MetaPage } from '@/api/types/pages'

import { type FetchPage, usePages } from './pages'

/** A growing list of the older API. */
export const useScroller = <Item>(fetchPage: FetchPage<MetaPage<Item>>, queryKey: string) =>
  usePages({ queryKey: [queryKey], fetchPage, itemsOf, nextOffset })

const itemsOf = <Item>({ data }: MetaPage<Item>) => data

// The server does not say whether `total` counts items or pages: a page that is not full is the last.
// Its numbers may also be text, or missing, so what is loaded tells where to go on.
const nextOffset = ({ data, meta }: MetaPage<unknown>, pages: MetaPage<unknown>[]) =>
  data.length > 0 && data.length >= Number(meta.limit) ? pages.flatMap(itemsOf).length : undefined
