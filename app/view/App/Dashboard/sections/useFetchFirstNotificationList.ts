/*
 * Loads the notifications for argument 0 through the query cache and returns them beside the
 * query's status.
 */
import { useQuery } from '@tanstack/react-query'

import { withStatus } from '@/api/cache/withStatus'
import { fetchUserNotification } from '@/api/older/notifications'
import type { ServerNotification } from '@/api/types/content'

/**
 * One shared array keeps the fallback identical between renders.
 */
const NO_NOTIFICATIONS: ServerNotification[] = []

export function useFetchFirstNotificationList() {
  const query = useQuery({
    queryKey: ['firstNotificationList'],
    queryFn: () => fetchUserNotification(0),
  })
  return { ...withStatus(query), firstNotificationList: query.data?.data ?? NO_NOTIFICATIONS }
}
