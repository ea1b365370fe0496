import type { Call } from './http'
import { refuse } from './refuse'
import { store } from './store'

export const bearerOf = (call: Call) =>
  call.req.header('authorization')?.replace(/^Bearer\s+/i, '') ?? ''

/** Who is signed in. A token outlives a restart of the server, and ends with its account. */
export function findCaller(call: Call) {
  const token = bearerOf(call)
  if (!token) refuse('No authorization token was found', 401)
  const [, id] = /^sess_(\d+)_\d+$/.exec(token) ?? []
  return store.members.get(Number(id)) ?? refuse('Login session expired', 401)
}
