import { type ReactNode, useState } from 'react'
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated'

import { Text } from '@/components/primitives'
import { colors, controls, motion } from '@/components/theme/tokens'

const LABEL_PADDING = 8

type Props = {
  label?: string
  /** On the border, where it makes room for the text. */
  isLabelRaised?: boolean
  labelStyle?: StyleProp<TextStyle>
  onLabelPress?: (event: GestureResponderEvent) => void
  /** Wins over `isWrong`. */
  isFocused?: boolean
  isWrong?: boolean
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
  isLabelRaised = false,
  labelStyle,
  onLabelPress,
  isFocused = false,
  isWrong = false,
  children,
  before,
  after,
  textX = 16,
  style,
}: Props) {
  const isStill = useReducedMotion()
  const [measuredX, setMeasuredX] = useState<number>()
  const inputX = before ? measuredX : 0
  const restingX = (inputX ?? 0) + textX - LABEL_PADDING
  const borderColor = isFocused ? colors.primary : isWrong ? colors.red : colors.offWhiteLight

  return (
    <View style={[styles.frame, { borderColor }, style]}>
      {before}
      <View style={styles.input} onLayout={({ nativeEvent }) => setMeasuredX(nativeEvent.layout.x)}>
        {children}
      </View>
      {after}
      {label && inputX !== undefined ? (
        // Screen readers find the name at the input.
        <View aria-hidden style={[styles.labelArea, { right: restingX }]}>
          <Animated.View
            style={[
              styles.label,
              isLabelRaised && styles.raisedLabel,
              {
                transform: isLabelRaised
                  ? [{ translateX: 10 }, { translateY: -30 }, { scale: 0.85 }]
                  : [{ translateX: restingX }, { translateY: 0 }, { scale: 1 }],
                transitionProperty: 'transform',
                transitionDuration: isStill ? 0 : motion.quick,
                transitionTimingFunction: cubicBezier(...motion.ease),
              },
            ]}
          >
            <Pressable
              accessible={false}
              tabIndex={-1}
              style={styles.labelText}
              onPress={onLabelPress}
            >
              <Text
                variant="button-15-bold"
                color={isLabelRaised ? 'primary' : 'soft-tect'}
                numberOfLines={1}
                style={labelStyle}
              >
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
  frame: {
    minHeight: controls.height,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: controls.radius,
  },
  input: { flex: 1, alignSelf: 'stretch' },
  // Over the first line, however tall the field is.
  labelArea: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: controls.height - 2,
    justifyContent: 'center',
    alignItems: 'flex-start',
    pointerEvents: 'box-none',
  },
  label: { maxWidth: '100%', transformOrigin: 'left' },
  // Within what can be pressed, or presses beside the text would do nothing.
  labelText: { paddingHorizontal: LABEL_PADDING },
  // Hides the border behind it.
  raisedLabel: { backgroundColor: 'white' },
})
