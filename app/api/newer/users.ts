import { path } from '@/api/path'
import { bodyOf, pageOf } from '@/api/reply'
import type { ItemsPage } from '@/api/types/pages'
import type { SearchedUser } from '@/api/types/people'
import { newApiClient } from '@/services/http'

const NOBODY: ItemsPage<SearchedUser> = { items: [], item_count: 0 }

/** Rejects with status 404 when nobody bears the name. */
export const getUserByUsername = async (username: string) =>
  bodyOf(await newApiClient.get<SearchedUser>(path`/users/${username}`))

export async function createUsername(username: string) {
  const { data } = await newApiClient.patch<{ username: string }>('/users/username', { username })
  return data
}

export async function searchUsers({ identifier, offset }: { identifier: string; offset: number }) {
  if (!identifier) return NOBODY
  const reply = await newApiClient.get<ItemsPage<SearchedUser>>('/users', {
    params: { identifier, offset, limit: 10 },
  })
  return reply.data ? pageOf(reply) : NOBODY
}
