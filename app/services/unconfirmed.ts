type Touched = 'wallet' | 'plans'

type Listener = (touched: Touched) => void

let listener: Listener | undefined

/** Tells of each payment that may have been made or not. Gives a function that stops it. */
export function onUnconfirmed(listen: Listener) {
  listener = listen
  return () => {
    // On Android a closed window may stop listening only after the next one has begun to.
    if (listener === listen) listener = undefined
  }
}

/**
 * For a payment, or a new plan, whose answer got lost: the user is asked to look before trying again,
 * in the place of the whole flow. Not for a session that has ended meanwhile.
 */
export const tellUnconfirmed = (touched: Touched) => listener?.(touched)
