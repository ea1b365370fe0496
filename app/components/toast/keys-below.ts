import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { create } from 'zustand'

/** How many keypads are in front: two for a moment, while one page gives way to the next. */
const useKeypads = create(() => 0)

const add = (change: number) => useKeypads.setState((count) => count + change, true)

/** For a keypad at the foot of a page, where errors would lie on its keys. */
export function useKeysBelow() {
  const isInFront = useIsFocused()

  useEffect(() => {
    if (!isInFront) return
    add(1)
    return () => add(-1)
  }, [isInFront])
}

export const useHasKeysBelow = () => useKeypads((count) => count > 0)
