/** Ends a request with a message for the app. What the request had changed by then is undone. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly status: number,
  ) {
    super(message)
  }
}

export function refuse(message: string, status = 400): never {
  throw new Refusal(message, status)
}

/** The record itself, where there is one. */
export const found = <T>(record: T | null | undefined): T => record ?? refuse('Not found', 404)
