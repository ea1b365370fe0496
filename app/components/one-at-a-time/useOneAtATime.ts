import { useRef } from 'react'

/**
 * For what must not run twice, such as a payment: a second press can come before the button is drawn
 * as busy. Only the first call runs what it is given. The next one does once that has called
 * `release`, which it must do when its request fails.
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
