import type { FetchStatus, QueryStatus } from '@tanstack/react-query'

import type { RequestStatus } from '@/services/helpers/requests'

type Query = { status: QueryStatus; fetchStatus: FetchStatus }

/** Adds the app's word for where a query stands; a query that is switched off is `idle`. */
export function withStatus<Result extends Query>(query: Result) {
  return { ...query, requestStatus: toRequestStatus(query) }
}

function toRequestStatus({ status, fetchStatus }: Query): RequestStatus {
  switch (status) {
    case 'pending':
      return fetchStatus === 'idle' ? 'idle' : 'pending'
    case 'error':
      return 'failed'
    case 'success':
      return 'success'
  }
}
