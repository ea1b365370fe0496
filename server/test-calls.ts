import { answer } from './app'

type TestCall = {
  /** Method, path and query: `GET /api/v2/notifications?%24offset=10`. */
  call: string
  /** The id of a sample person, 0 for nobody. Ada, if left out. */
  as?: number
  body?: object
}

/** An endpoint and what it answers on a fresh server: the fields given here, others may follow. */
export type Row = TestCall & {
  /** Calls that must have been made before. */
  before?: TestCall[]
  status?: number
  reply: unknown
}

export async function send({ call, as = 1, body }: TestCall) {
  const [method = '', path = ''] = call.split(' ')
  const isForm = body instanceof FormData
  const response = await answer(
    new Request(`http://localhost:4000${path}`, {
      method,
      headers: {
        ...(as > 0 && { authorization: `Bearer sess_${as}_1` }),
        ...(body && !isForm && { 'content-type': 'application/json' }),
      },
      body: isForm ? body : body && JSON.stringify(body),
    }),
  )
  return { status: response.status, reply: await response.json() }
}
