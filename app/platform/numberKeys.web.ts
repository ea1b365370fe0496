import { useEffect, useEffectEvent } from 'react'

import { isInFront } from '@/platform/isInFront.web'

import type { useNumberKeys as native } from './numberKeys'

/** Digits and the backspace press the keys of the pad, as long as it is in front. */
export const useNumberKeys: typeof native = (pad, onKey) => {
  const press = useEffectEvent((event: KeyboardEvent) => {
    const key = event.key === 'Backspace' ? '<' : event.key
    if (!/^[\d<]$/.test(key) || event.ctrlKey || event.metaKey || event.altKey) return
    // A digit that is held down would fill in a whole PIN, and send it.
    if (event.repeat && key !== '<') return
    if (isInFront(pad.current as unknown as Element | null)) onKey(key)
  })

  useEffect(() => {
    // Unit tests have no page.
    if (typeof document === 'undefined') return
    const listener = (event: KeyboardEvent) => press(event)
    document.addEventListener('keydown', listener)
    return () => document.removeEventListener('keydown', listener)
  }, [])
}
