import { restoreCatalogues } from './catalogues'
import { forgetFiles } from './files'
import { newNotification } from './new-records'
import type { Member, State } from './records'
import { found } from './refuse'
import { seed } from './seed'
import { isSame } from './values'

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
export function notify(member: Member, entry: Omit<Parameters<typeof newNotification>[0], 'id'>) {
  member.notifications.unshift(newNotification({ ...entry, id: newId() }))
}
