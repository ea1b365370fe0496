import type { ViewProps } from 'react-native'
import Animated, { css, cubicBezier, useReducedMotion } from 'react-native-reanimated'

import { motion } from '@/components/theme/tokens'

const visible = { opacity: 1 }
const hidden = { opacity: 0 }

const slideFrom = (translateX: number) =>
  css.keyframes({
    from: { opacity: 0, transform: [{ translateX }] },
    to: { opacity: 1, transform: [{ translateX: 0 }] },
  })

const turned = (opacity: number, turn: { rotateX: string } | { rotateY: string }) => ({
  opacity,
  transform: [{ perspective: 400 }, turn],
})

const fades = {
  fadeIn: css.keyframes({ from: hidden, to: visible }),
  fadeOut: css.keyframes({ from: visible, to: hidden }),
}

const animations = {
  ...fades,
  slideInLeft: slideFrom(-100),
  slideInRight: slideFrom(100),
  zoomIn: css.keyframes({
    from: { opacity: 0, transform: [{ scale: 0.3 }] },
    to: { opacity: 1, transform: [{ scale: 1 }] },
  }),
  bounceIn: css.keyframes({
    from: { opacity: 0, transform: [{ scale: 0.3 }] },
    '40%': { opacity: 1, transform: [{ scale: 1.1 }] },
    '65%': { opacity: 1, transform: [{ scale: 0.95 }] },
    to: { opacity: 1, transform: [{ scale: 1 }] },
  }),
  flipInX: css.keyframes({
    from: turned(0, { rotateX: '90deg' }),
    to: turned(1, { rotateX: '0deg' }),
  }),
  flipInY: css.keyframes({
    from: turned(0, { rotateY: '90deg' }),
    to: turned(1, { rotateY: '0deg' }),
  }),
  flipOutX: css.keyframes({
    from: turned(1, { rotateX: '0deg' }),
    to: turned(0, { rotateX: '90deg' }),
  }),
}

export type EntranceName = keyof typeof animations

type Props = ViewProps & {
  animation?: EntranceName
  /** In milliseconds, as is the delay. */
  duration?: number
  delay?: number
  /** Starts again without end. */
  repeat?: boolean
}

/** Plays the animation when it first shows, and again whenever the animation's name changes. */
export function Entrance({
  animation = 'fadeIn',
  duration = motion.calm,
  delay = 0,
  repeat = false,
  style,
  ...props
}: Props) {
  const fadesOnly = useReducedMotion()
  const fade = animation.includes('Out') ? fades.fadeOut : fades.fadeIn

  return (
    <Animated.View
      style={[
        style,
        {
          animationName: fadesOnly ? fade : animations[animation],
          animationDuration: duration,
          animationDelay: delay,
          animationIterationCount: repeat ? 'infinite' : 1,
          animationTimingFunction: cubicBezier(...motion.ease),
          // Hidden while the delay runs, and as the last frame left it afterwards.
          animationFillMode: 'both',
        },
      ]}
      {...props}
    />
  )
}
