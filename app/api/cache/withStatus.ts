import type { FetchStatus, QueryStatus } from '@tanstack/react-query'

import { transformQueryStatusToKovaStatus } from '@/services/helpers/requests'

/** Adds the app's word for where a query stands; one that is switched off is `idle`. */
export function withStatus<Query extends { status: QueryStatus; fetchStatus: FetchStatus }>(
  query: Query,
) {
  const isOff = query.status === 'pending' && query.fetchStatus === 'idle'
  return {
    ...query,
    requestStatus: transformQueryStatusToKovaStatus(isOff ? 'idle' : query.status),
  }
}
