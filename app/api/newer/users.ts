import { path } from '@/api/path'
import { bodyOf, demand, pageOf } from '@/api/reply'
import type { ItemsPage } from '@/api/types/pages'
import type { SearchedUser } from '@/api/types/people'
import type { MemberRow } from '@/api/types/wire'
import { newApiClient } from '@/services/http'

const NOBODY: ItemsPage<SearchedUser> = { items: [], item_count: 0 }

/** Rejects with status 404 when nobody bears the name. */
export const getUserByUsername = async (username: string) =>
  toMember(bodyOf(await newApiClient.get<MemberRow>(path`/users/${username}`)))

const toMember = (row: MemberRow): SearchedUser => ({
  // Money goes to it.
  id: demand(row.id),
  firstName: row.firstName ?? '',
  lastName: row.lastName ?? '',
  username: row.username ?? '',
  email: row.email ?? '',
})

export async function createUsername(username: string) {
  const { data } = await newApiClient.patch<{ username: string }>('/users/username', { username })
  return data
}

export async function searchUsers({
  identifier,
  offset,
}: {
  identifier: string
  offset: number
}): Promise<ItemsPage<SearchedUser>> {
  if (!identifier) return NOBODY
  const reply = await newApiClient.get<ItemsPage<MemberRow>>('/users', {
    params: { identifier, offset, limit: 10 },
  })
  if (!reply.data) return NOBODY
  const page = pageOf(reply)
  return { ...page, items: page.items.filter(({ id }) => id).map(toMember) }
}
