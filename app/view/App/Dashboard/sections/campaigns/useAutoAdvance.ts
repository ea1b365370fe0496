import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import type Animated from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'

import { useToggle } from '@/services/useToggle'

const EVERY = 7000

/** Turns the pages of a list by itself, while its screen is in front and no finger is on it. */
export function useAutoAdvance(
  pageCount: number,
  pageWidth: number,
  scrolledBy: SharedValue<number>,
) {
  const list = useRef<Animated.ScrollView>(null)
  const [isHeld, touch] = useToggle()

  useFocusEffect(
    useCallback(() => {
      if (isHeld) return

      const timer = setInterval(() => {
        const next = (Math.round(scrolledBy.get() / pageWidth) + 1) % pageCount
        list.current?.scrollTo({ x: next * pageWidth, animated: true })
      }, EVERY)
      return () => clearInterval(timer)
    }, [isHeld, pageCount, pageWidth, scrolledBy]),
  )

  return {
    ref: list,
    onTouchStart: touch.on,
    onTouchEnd: touch.off,
    // Whatever scrolls takes the finger away: the screen around the list, or the list itself.
    onTouchCancel: touch.off,
    onScrollBeginDrag: touch.on,
    onScrollEndDrag: touch.off,
  }
}
