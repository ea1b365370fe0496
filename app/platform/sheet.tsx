import { type ReactNode, use, useEffect, useEffectEvent, useState } from 'react'
import {
  KeyboardAvoidingView,
  Modal,
  Platform,
  Pressable,
  StyleSheet,
  useWindowDimensions,
} from 'react-native'
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { colors, motion } from '@/components/theme/tokens'
import { FocusReturn } from '@/platform/focusReturn'
import { GestureRoot } from '@/platform/gestureRoot'
import { createTurns, Turns, useTurn } from '@/platform/inTurn'
import { OverSheets } from '@/platform/overSheets'

type Props = {
  visible: boolean
  /** Lies at the foot of the window; with `marginVertical: 'auto'` in its middle. */
  children: ReactNode
  /** Names the sheet for screen readers. */
  'aria-label'?: string
  backdropColor?: string
  backdropOpacity?: number
  animationIn?: 'slideInUp' | 'fadeIn'
  animationOut?: 'slideOutDown' | 'fadeOut'
  /** In milliseconds. */
  inDuration?: number
  outDuration?: number
  avoidKeyboard?: boolean
  /** For the back key of Android, and Escape. */
  onBack?: () => void
  onBackdrop?: () => void
  /** Once for each closing, when nothing of the sheet is left on the screen. */
  onHidden?: () => void
}

/** In browsers a dialog gives the focus to its last part, even one with a `tabIndex` of -1. */
const noFocus = { tabIndex: Platform.OS === 'web' ? (null as unknown as undefined) : -1 } as const

const Backdrop = Animated.createAnimatedComponent(Pressable)

/** Lays its children over the page, which is out of reach meanwhile. */
export function Sheet({
  visible,
  children,
  'aria-label': label,
  backdropColor = colors['neutral-overlay'],
  backdropOpacity = 1,
  animationIn = 'slideInUp',
  animationOut = 'slideOutDown',
  inDuration = 700,
  outDuration = 700,
  avoidKeyboard = false,
  onBack,
  onBackdrop,
  onHidden,
}: Props) {
  const { height } = useWindowDimensions()
  const cover = use(OverSheets)
  const openness = useSharedValue(0)
  const [stage, setStage] = useState<'new' | 'up' | 'hidden'>('new')
  if (visible && stage !== 'up') setStage('up')
  const isUp = useTurn(stage === 'up')
  const [innerTurns] = useState(createTurns)

  const animation = visible ? animationIn : animationOut
  const fadesOnly = useReducedMotion() || animation === 'fadeIn' || animation === 'fadeOut'

  const move = useEffectEvent(() => {
    if (visible ? !isUp : stage !== 'up') return

    // Leaving on the opening's curve, the sheet would be gone before the eye can follow.
    const [x1, y1, x2, y2] = visible ? motion.settle : motion.ease
    const timing = {
      // Unit tests need not wait for it.
      duration: process.env.NODE_ENV === 'test' ? 0 : visible ? inDuration : outDuration,
      easing: Easing.bezier(x1, y1, x2, y2),
      reduceMotion: ReduceMotion.Never,
    }

    openness.set(
      withTiming(visible ? 1 : 0, timing, (finished) => {
        // Cut short when the sheet is opened again.
        if (finished && !visible) scheduleOnRN(setStage, 'hidden')
      }),
    )
  })
  useEffect(() => move(), [visible, isUp])

  const reportHidden = useEffectEvent(() => onHidden?.())
  useEffect(() => {
    if (stage === 'hidden') reportHidden()
  }, [stage])

  const backdropStyle = useAnimatedStyle(() => ({ opacity: openness.get() * backdropOpacity }))
  const panelStyle = useAnimatedStyle(() =>
    fadesOnly
      ? { opacity: openness.get(), transform: [{ translateY: 0 }] }
      : { opacity: 1, transform: [{ translateY: (1 - openness.get()) * height }] },
  )

  if (!isUp) return null

  // On its way out it cannot be pressed: callers often toggle, which would open it again.
  const touches = visible ? 'box-none' : 'none'

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={label}
      onRequestClose={() => visible && onBack?.()}
    >
      <GestureRoot style={styles.whole} pointerEvents={touches}>
        <KeyboardAvoidingView
          behavior="padding"
          enabled={avoidKeyboard}
          pointerEvents={touches}
          style={styles.whole}
        >
          <Animated.View pointerEvents={touches} style={[styles.whole, styles.foot, panelStyle]}>
            <Turns value={innerTurns}>{children}</Turns>
          </Animated.View>
        </KeyboardAvoidingView>
        {/* Behind the content, yet after it, so that the browser gives the content the focus. */}
        <Backdrop
          accessible={false}
          {...noFocus}
          testID="backdrop"
          onPress={() => {
            // The second tap of two on what opened the sheet falls on it, too.
            if (openness.get() === 1) onBackdrop?.()
          }}
          style={[
            StyleSheet.absoluteFill,
            styles.backdrop,
            { backgroundColor: backdropColor },
            backdropStyle,
          ]}
        />
        {cover}
        <FocusReturn />
      </GestureRoot>
    </Modal>
  )
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  foot: { justifyContent: 'flex-end' },
  backdrop: { zIndex: -1 },
})
