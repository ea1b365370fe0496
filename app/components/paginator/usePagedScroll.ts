import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

/** Follows a list that pages sideways, for its `Paginator`. `onMove` hears of every movement. */
export function usePagedScroll(pageWidth: number, onMove?: (page: number) => void) {
  const sliderTranslateX = useSharedValue(0)
  const isScrollingBack = useSharedValue(false)

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { x } }) => {
    isScrollingBack.set(x < sliderTranslateX.get())
    sliderTranslateX.set(x)
    if (onMove) scheduleOnRN(onMove, Math.round(x / pageWidth))
  })

  return { onScroll, position: { sliderTranslateX, isScrollingBack } }
}
