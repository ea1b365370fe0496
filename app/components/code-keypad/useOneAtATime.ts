import { useRef } from 'react'

/**
 * For whatever moves money. The keypad reports a full code again with each further key, also after
 * the user has come back from a success. Here only the first call runs what it is given, and the
 * next one once that has called `release`, which it must do when its request fails.
 */
export function useOneAtATime() {
  const isTaken = useRef(false)

  return (send: (release: () => void) => void | Promise<void>) => {
    if (isTaken.current) return
    isTaken.current = true
    void send(() => {
      isTaken.current = false
    })
  }
}
