import type { ServerNotification } from '@/api/types/content'

import { restoreCatalogues } from './catalogues'
import { forgetFiles } from './files'
import type { Member, State } from './records'
import { found } from './refuse'
import { seed } from './seed'
import { isSame, now } from './values'

/** All that the server holds, in memory. */
export const store: State = seed()

export function reset() {
  Object.assign(store, seed())
  restoreCatalogues()
  forgetFiles()
}

export const newId = () => ++store.lastId

/** Refuses an id that nothing has. */
export const findById = <T extends { id: number | string }>(records: T[], id: number | string) =>
  found(records.find((record) => record.id === id))

export const findMember = (id: number) => found(store.members.get(id))

export const findByEmail = (email: string) =>
  [...store.members.values()].find(({ profile }) => isSame(profile.email, email.trim()))

/** Puts an entry into the member's inbox. */
export function notify(
  member: Member,
  entry: Pick<ServerNotification, 'type' | 'title' | 'targetType' | 'targetId'> &
    Partial<ServerNotification>,
) {
  member.notifications.unshift({
    id: newId(),
    content: '',
    buttonText: 'View',
    createdAt: now(),
    amount: 0,
    status: 'unread',
    ...entry,
  })
}
