import { type ReactNode, useState } from 'react'
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated'

import { Text } from '@/components/primitives'
import { motion } from '@/components/theme/tokens'

const LABEL_PADDING = 8

type Props = {
  label?: string
  /** On the border, where it makes room for the text. */
  isLabelRaised: boolean
  labelStyle?: StyleProp<TextStyle>
  labelDuration?: number
  onLabelPress: () => void
  /** The input. */
  children: ReactNode
  before?: ReactNode
  after?: ReactNode
  /** Where the text begins within the input. */
  textX?: number
  style?: StyleProp<ViewStyle>
}

/** The border of a field, with the label that rests where the text will be. */
export function FieldFrame({
  label,
  isLabelRaised,
  labelStyle,
  labelDuration = motion.quick,
  onLabelPress,
  children,
  before,
  after,
  textX = 16,
  style,
}: Props) {
  const isStill = useReducedMotion()
  const [measuredX, setMeasuredX] = useState<number>()
  const inputX = before ? measuredX : 0

  return (
    <View style={[styles.frame, style]}>
      {before}
      <View style={styles.input} onLayout={({ nativeEvent }) => setMeasuredX(nativeEvent.layout.x)}>
        {children}
      </View>
      {after}
      {label && inputX !== undefined ? (
        // Screen readers find the name at the input.
        <View aria-hidden style={[StyleSheet.absoluteFill, styles.labelArea]}>
          <Animated.View
            style={[
              styles.label,
              isLabelRaised && styles.raisedLabel,
              {
                transform: isLabelRaised
                  ? [{ translateX: 10 }, { translateY: -30 }, { scale: 0.85 }]
                  : [
                      { translateX: inputX + textX - LABEL_PADDING },
                      { translateY: 0 },
                      { scale: 1 },
                    ],
                transitionProperty: 'transform',
                transitionDuration: isStill ? 0 : labelDuration,
                transitionTimingFunction: cubicBezier(...motion.ease),
              },
            ]}
          >
            <Pressable accessible={false} tabIndex={-1} onPress={onLabelPress}>
              <Text variant="button-15-bold" numberOfLines={1} style={labelStyle}>
                {label}
              </Text>
            </Pressable>
          </Animated.View>
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  input: { flex: 1 },
  labelArea: { justifyContent: 'center', alignItems: 'flex-start', pointerEvents: 'box-none' },
  label: { paddingHorizontal: LABEL_PADDING, transformOrigin: 'left' },
  // Hides the border behind it.
  raisedLabel: { backgroundColor: 'white' },
})
