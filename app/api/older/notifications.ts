import { pageOf } from '@/api/reply'
import type { ServerNotification } from '@/api/types/content'
import type { MetaPage } from '@/api/types/pages'
import { apiClient } from '@/services/http'

export const fetchUserNotification = async (offset: number) =>
  pageOf(
    await apiClient.get<MetaPage<ServerNotification>>('/notifications', {
      params: { $offset: offset },
    }),
  )
