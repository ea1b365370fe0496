import { useEffect, useEffectEvent } from 'react'
import { Platform } from 'react-native'

import { quietly } from '@/platform/quietly'
import { getFromClipboard } from '@/services/helpers'

const PAUSE = 400

/** Takes a code that is copied while the screen shows. Only Android reads without asking the user. */
export function useCopiedCode(length: number, onCode: (code: string) => void) {
  const handleCode = useEffectEvent(onCode)

  useEffect(() => {
    if (Platform.OS !== 'android') return
    const isCode = new RegExp(`^\\d{${length}}$`)
    let last: string | undefined
    const look = async () => {
      const text = await getFromClipboard()
      // What was there before may be an old code.
      if (last !== undefined && text !== last && isCode.test(text)) handleCode(text)
      last = text
    }
    quietly(look)
    const timer = setInterval(() => quietly(look), PAUSE)
    return () => clearInterval(timer)
  }, [length])
}
