import type { InfiniteData } from '@tanstack/react-query'

import { QUERY_KEYS } from '@/api/cache/keys'
import { queryClient } from '@/api/cache/query-client'
import type { Transaction } from '@/api/types/money'
import type { MetaPage } from '@/api/types/pages'

/** In the history at once: it can take a while until that is loaded anew down to the transaction. */
export const showCanceled = (id: number) =>
  queryClient.setQueryData<InfiniteData<MetaPage<Transaction>>>(
    [QUERY_KEYS.transactions],
    (held) =>
      held && {
        ...held,
        pages: held.pages.map((page) => ({
          ...page,
          data: page.data.map((row) => (row.id === id ? { ...row, status: 'canceled' } : row)),
        })),
      },
  )
