import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { useReducedMotion } from 'react-native-reanimated'

export type Percentage = `${number}%`

/** A width that grows once, when it is first shown, and follows later changes at once. */
export function useAnimatedProgress(start: Percentage, end: Percentage) {
  const isStill = useReducedMotion()
  const [progress] = useState(() => new Animated.Value(isStill ? 100 : 0))

  useEffect(() => {
    // The native driver cannot change a width.
    const growth = Animated.timing(progress, {
      toValue: 100,
      duration: 1500,
      useNativeDriver: false,
    })
    growth.start()
    return () => growth.stop()
  }, [progress])

  return {
    progressPercent: progress.interpolate({ inputRange: [0, 100], outputRange: [start, end] }),
  }
}
