import { Gesture } from 'react-native-gesture-handler'
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { screenHeight } from '@/components/theme'
import { motion } from '@/components/theme/tokens'

const SLACK = 40

/** Lets a toast be swiped off the screen: follows the finger one way, yields a little the other way. */
export function useSwipeAway(direction: 'up' | 'down', onGone: () => void) {
  const sign = direction === 'up' ? -1 : 1
  const offset = useSharedValue(0)

  const finish = () => {
    onGone()
    offset.set(0)
  }

  const gesture = Gesture.Pan()
    .onChange(({ changeY }) => {
      const reach = sign * (offset.get() + changeY)
      offset.set(reach > 0 ? sign * reach : withSpring(sign * Math.max(reach, -SLACK)))
    })
    .onFinalize(() => {
      if (sign * offset.get() < 20) {
        offset.set(withSpring(0))
        return
      }
      offset.set(
        withTiming(sign * (screenHeight + SLACK), { duration: motion.calm }, (finished) => {
          if (finished) scheduleOnRN(finish)
        }),
      )
    })

  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))

  return { gesture, style }
}
