import { useEffect } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated'
import Svg, { Circle, G } from 'react-native-svg'

import { colors } from '@/components/theme/tokens'

const RADIUS = 10
const CIRCUMFERENCE = 2 * Math.PI * RADIUS

const AnimatedCircle = Animated.createAnimatedComponent(Circle)

/** A small ring that fills up, for instance while the user uses up the letters of a name. */
export function TextProgress({ percentage = 0 }: { percentage?: number }) {
  const shown = useSharedValue(0)
  useEffect(() => {
    shown.set(withTiming(percentage, { duration: 250 }))
  }, [percentage, shown])

  const arcProps = useAnimatedProps(() => ({
    strokeDashoffset: CIRCUMFERENCE * (1 - shown.get() / 100),
  }))
  const ring = { cx: 12, cy: 12, r: RADIUS, strokeWidth: 4, fill: 'none' }

  return (
    <View
      role="progressbar"
      aria-label="Progress"
      aria-valuenow={percentage}
      style={{ padding: 2.72 }}
    >
      <Svg width={24} height={24}>
        <G transform="rotate(-90 12 12)">
          <Circle {...ring} stroke={`${colors.offWhite0004}33`} />
          <AnimatedCircle
            {...ring}
            stroke={colors.teal001}
            strokeDasharray={CIRCUMFERENCE}
            animatedProps={arcProps}
          />
        </G>
      </Svg>
    </View>
  )
}
