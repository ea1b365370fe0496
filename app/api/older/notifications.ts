import { pageOf } from '@/api/reply'
import type { ServerNotification } from '@/api/types/content'
import type { MetaPage } from '@/api/types/pages'
import type { NotificationRow } from '@/api/types/wire'
import { apiClient } from '@/services/http'

export async function fetchUserNotification(offset: number): Promise<MetaPage<ServerNotification>> {
  const page = pageOf(
    await apiClient.get<MetaPage<NotificationRow>>('/notifications', {
      params: { $offset: offset },
    }),
  )
  return { ...page, data: page.data.map(toNotification) }
}

const toNotification = (row: NotificationRow): ServerNotification => ({
  ...row,
  title: row.title ?? '',
  content: row.content ?? '',
  buttonText: row.buttonText || 'View',
})
