/*
 * Lays out a tappable row with three slots: an icon, a centre that takes up the free width, and
 * content which that centre pushes to the right edge.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { Circle, Text, Touchable, type TouchableProps } from '@/components/primitives'

type Props = TouchableProps & {
  leftIcon?: ReactNode
  centerText?: ReactNode
  rightContent?: ReactNode
  leftIconStyle?: StyleProp<ViewStyle>
  /** Leaves out the grey disc behind the icon. */
  showPlainIcon?: boolean
}

/** A row of a list that can be tapped. */
export function List({
  leftIcon,
  centerText,
  rightContent,
  disabled = false,
  leftIconStyle,
  showPlainIcon = false,
  style,
  ...props
}: Props) {
  // The disc is drawn even when there is no icon, unless showPlainIcon is set, and leftIconStyle
  // applies to the disc alone. A plain string in the centre is wrapped because React Native
  // accepts text only inside a Text component.
  return (
    <Touchable
      disabled={disabled}
      {...props}
      style={[styles.row, disabled && styles.disabled, style]}
    >
      {showPlainIcon ? (
        leftIcon
      ) : (
        <Circle size={42} bg="offWhite0003" style={leftIconStyle}>
          {leftIcon}
        </Circle>
      )}
      <View style={[styles.center, { marginLeft: leftIcon ? 15 : 0 }]}>
        {typeof centerText === 'string' ? <Text>{centerText}</Text> : centerText}
      </View>
      {rightContent}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(181, 181, 181, 0.2)',
  },
  disabled: { opacity: 0.5 },
  center: { flex: 1 },
})
