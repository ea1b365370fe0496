import type { DataEnvelope, ItemsPage, MetaPage } from './types/pages'

/** What was read. An empty answer has failed: no default may pass for the user's balance. */
export const bodyOf = <Body>({ data }: { data: Body }) =>
  demand(typeof data === 'object' ? data : null)

/** What was read, from the envelope of most replies of the older API. */
export const recordOf = <Body>(reply: { data: DataEnvelope<Body> }) => demand(bodyOf(reply).data)

/** The same, where null is an answer too, with or without its envelope: there is none. */
export function recordOrNull<Body>(reply: { data: DataEnvelope<Body> | null }) {
  if (reply.data === null) return null
  const { data } = bodyOf({ data: reply.data })
  return data === null ? null : demand(data)
}

/** A new session. Without a token and an owner nobody is signed in. */
export function sessionOf<Session extends { token: string; id: number }>(reply: { data: Session }) {
  const session = bodyOf(reply)
  demand(session.token || null)
  demand(session.id || null)
  return session
}

/** The list that was read, from the same envelope. */
export const recordsOf = <Item>(reply: { data: DataEnvelope<Item[]> }) =>
  demandList(recordOf(reply))

/** The list that was read, where the newer API sends nothing else. */
export const listOf = <Item>(reply: { data: Item[] }) => demandList(bodyOf(reply))

/** The page of a list that was read, from either API. */
export function pageOf<Page extends MetaPage<unknown> | ItemsPage<unknown>>(reply: { data: Page }) {
  const page = bodyOf(reply)
  // Those of the older API must also say where in the list they stand.
  demandList('items' in page ? page.items : page.meta && page.data)
  return page
}

/** Anything else would take down the screen that lists it. */
const demandList = <Item>(list: Item[]) => demand(Array.isArray(list) ? list : null)

export function demand<Part>(part: Part): NonNullable<Part> {
  if (part === undefined || part === null) throw new Error("The server's answer cannot be read")
  return part
}
