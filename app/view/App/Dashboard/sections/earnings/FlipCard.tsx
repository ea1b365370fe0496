import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = {
  front: ReactNode
  back: ReactNode
  /** Which face is shown, or will be when the turn has ended. */
  isTurned: boolean
  onFlipStart: () => void
  onFlipEnd: () => void
}

/** Turns over when it is tapped. */
export function FlipCard({ front, back, isTurned, onFlipStart, onFlipEnd }: Props) {
  const turn = useSharedValue(0)
  const frontStyle = useAnimatedStyle(() => ({
    transform: [{ perspective: 1000 }, { rotateY: `${turn.get() * 180}deg` }],
  }))
  const backStyle = useAnimatedStyle(() => ({
    transform: [{ perspective: 1000 }, { rotateY: `${turn.get() * 180 + 180}deg` }],
  }))

  const handlePress = () => {
    onFlipStart()
    turn.set(
      withTiming(isTurned ? 0 : 1, { duration: 500 }, (finished) => {
        // Another tap cuts it short.
        if (finished) scheduleOnRN(onFlipEnd)
      }),
    )
  }

  return (
    <Touchable onPress={handlePress}>
      <Animated.View aria-hidden={isTurned} style={[styles.face, frontStyle]}>
        {front}
      </Animated.View>
      <Animated.View
        aria-hidden={!isTurned}
        style={[StyleSheet.absoluteFill, styles.face, backStyle]}
      >
        {back}
      </Animated.View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  face: {
    overflow: 'hidden',
    borderRadius: 16,
    backfaceVisibility: 'hidden',
    backgroundColor: colors.teal002,
  },
})
