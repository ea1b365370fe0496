import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'

import { Touchable, type TouchableProps } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { Text } from '@/components/ui-kit/text/Text'

type RadioButtonProps = TouchableProps & {
  checked?: boolean
  /** The ring's diameter. */
  radioButtonSize?: number
  /** The label. */
  children?: ReactNode
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
}

export function RadioButton({
  checked = false,
  radioButtonSize,
  children,
  textStyle,
  containerStyle,
  ...props
}: RadioButtonProps) {
  const { theme } = useTheme()
  const size = radioButtonSize || 15

  return (
    <Touchable
      role="radio"
      aria-checked={checked}
      hitSlop={11}
      style={[styles.row, containerStyle]}
      {...props}
    >
      <View
        style={[
          styles.ring,
          { width: size, height: size, borderRadius: size / 2, borderColor: theme.primaryColor },
        ]}
      >
        {checked && <View style={[styles.dot, { backgroundColor: theme.primaryColor }]} />}
      </View>
      <Text type="reg-17-main" textStyle={[styles.label, textStyle]}>
        {children}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 15 },
  ring: { marginRight: 7, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 9, height: 9, borderRadius: 4.5 },
  label: { flexShrink: 1 },
})
