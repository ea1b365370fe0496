/** The server's words for a session that is over. */
const ENDINGS = ['Login session expired', 'No authorization token was found']

type Refusal = { message?: unknown; errors?: { message?: unknown } } | null | undefined

export function isSessionOver(data: unknown) {
  const refusal = data as Refusal
  return [refusal?.errors?.message, refusal?.message].some((words) =>
    ENDINGS.includes(String(words)),
  )
}

type Listener = (token?: string) => Promise<void>

let listener: Listener | undefined

/** Tells which session is over, whichever call has found out. Gives a function that stops it. */
export function onSessionEnd(listen: Listener) {
  listener = listen
  return () => {
    // On Android a closed window may stop listening only after the next one has begun to.
    if (listener === listen) listener = undefined
  }
}

export const tellSessionEnd = async (token?: string) => listener?.(token)

/** For a session that was ended on purpose: its last page stays until the user leaves it. */
export const expectSessionEnd = () => {
  listener = undefined
}
