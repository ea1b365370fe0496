import { createContext, use, useEffect, useId } from 'react'
import { Platform } from 'react-native'
import { create } from 'zustand'

/** The modals that want to show, the first of which does. */
export const createTurns = () => create<string[]>(() => [])

/** What stands in a modal needs turns of its own, since it may show another over itself. */
export const Turns = createContext(createTurns())

/**
 * Whether a modal may show by now. An iPhone never shows one that opens while its neighbour is
 * still there, on its way out too. Such a modal must close without an animation of the system's.
 */
export function useTurn(wantsToShow: boolean) {
  const id = useId()
  const useTurns = use(Turns)
  const isFirst = useTurns((waiting) => waiting[0] === id)

  useEffect(() => {
    if (!wantsToShow) return
    useTurns.setState((waiting) => [...waiting, id], true)
    return () => useTurns.setState((waiting) => waiting.filter((other) => other !== id), true)
  }, [id, useTurns, wantsToShow])

  return wantsToShow && (isFirst || Platform.OS !== 'ios')
}
