import { useRef } from 'react'
import type { ScrollViewProps } from 'react-native'

type OnScroll = NonNullable<ScrollViewProps['onScroll']>

/** How much of a page has been in view: 0 until it is first scrolled. `onChange` hears of each change. */
export function useScrollPercentage(onChange: (percentage: number) => void) {
  const percentage = useRef(0)

  const onScroll: OnScroll = ({ nativeEvent }) => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent
    const seen = layoutMeasurement.height + contentOffset.y
    percentage.current = Math.floor((seen / contentSize.height) * 100)
    onChange(percentage.current)
  }
  return { getPercentage: () => percentage.current, onScroll }
}
