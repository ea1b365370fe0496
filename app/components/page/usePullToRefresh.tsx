import { useState } from 'react'

import { RefreshControl } from '@/platform/refreshControl'

/** For the `refreshControl` of a page. Its spinner turns until `reload` has ended. */
export function usePullToRefresh(reload: () => Promise<unknown>) {
  const [isRefreshing, setIsRefreshing] = useState(false)

  const handleRefresh = async () => {
    setIsRefreshing(true)
    await reload()
    setIsRefreshing(false)
  }

  return <RefreshControl refreshing={isRefreshing} onRefresh={() => void handleRefresh()} />
}
