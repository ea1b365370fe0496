import { useEffect, useEffectEvent, useState } from 'react'

import { useTransactions } from '@/api/queries/activity'

/**
 * All movements, as far as the user has scrolled. A reload begins again with the first page: until
 * the others have followed, the rows of before stay, so that nobody loses their place.
 */
export function useHistory() {
  const { transactions, ...list } = useTransactions()
  const { hasNextPage, isFetching, isError, handleLoadMore } = list
  const [held, setHeld] = useState(transactions)

  const last = transactions.at(-1)
  const lastAt = held.findIndex(({ id }) => id === last?.id)
  const tail = hasNextPage && lastAt >= 0 ? held.slice(lastAt + 1) : []
  const isBehind = tail.length > 0
  if (!isBehind && held !== transactions) setHeld(transactions)

  const catchUp = useEffectEvent(() => void handleLoadMore())
  useEffect(() => {
    if (isBehind && !isFetching && !isError) catchUp()
  }, [isBehind, isFetching, isError])

  return { list, transactions: isBehind ? [...transactions, ...tail] : transactions }
}
