import type { Http2Bindings, HttpBindings } from '@hono/node-server'
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'

import { answer } from './app'

/** For `serve({ fetch: answerOnPort })`. */
export async function answerOnPort(request: Request, { incoming }: HttpBindings | Http2Bindings) {
  try {
    return await answer(request)
  } catch {
    incoming.socket.destroy()
    return RESPONSE_ALREADY_SENT
  }
}
