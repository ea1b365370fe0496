import type { DataEnvelope } from './types/pages'

/** What was read. An empty answer has failed: no default may pass for the user's balance. */
export const bodyOf = <Body>({ data }: { data: Body }) => demand(data || undefined)

/** What was read, from the envelope of most replies of the older API. It may well be null. */
export const recordOf = <Body>(reply: { data: DataEnvelope<Body> }) => demand(bodyOf(reply).data)

export function demand<Part>(part: Part | undefined): Part {
  if (part === undefined) throw new Error("The server's answer cannot be read")
  return part
}
