import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

/** Follows a list that pages sideways, for its `Paginator`. `onMove` hears of every movement. */
export function usePagedScroll(pageWidth: number, onMove?: (page: number) => void) {
  const list = useRef<ScrollView>(null)
  const sliderTranslateX = useSharedValue(0)
  const isScrollingBack = useSharedValue(false)

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { x } }) => {
    isScrollingBack.set(x < sliderTranslateX.get())
    sliderTranslateX.set(x)
    if (onMove) scheduleOnRN(onMove, Math.round(x / pageWidth))
  })

  const openPage = (page: number) => list.current?.scrollTo({ x: page * pageWidth })

  return { list, onScroll, openPage, position: { sliderTranslateX, isScrollingBack } }
}
