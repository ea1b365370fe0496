import { Keyboard, type StyleProp, StyleSheet, type TextStyle } from 'react-native'

import { Text, Touchable, type TouchableProps } from '@/components/primitives'
import { controls } from '@/components/theme/tokens'

import { ButtonContent, buttonLabel } from './ButtonContent'

export type ButtonPreset = keyof typeof VIEW_PRESETS

type ButtonProps = TouchableProps & {
  preset?: ButtonPreset
  text?: string
  textStyle?: StyleProp<TextStyle>
  isLoading?: boolean
}

export function Button({
  preset = 'primary',
  text,
  children,
  style,
  textStyle,
  isLoading = false,
  disabled = false,
  onPress,
  ...props
}: ButtonProps) {
  return (
    <Touchable
      aria-busy={isLoading}
      hitSlop={preset === 'link' ? 12 : undefined}
      {...props}
      style={[VIEW_PRESETS[preset], style, disabled && styles.disabled]}
      disabled={disabled || isLoading}
      onPress={(event) => {
        Keyboard.dismiss()
        onPress?.(event)
      }}
    >
      <ButtonContent isLoading={isLoading} spinnerColor={TEXT_PRESETS[preset].color}>
        {children || (
          <Text variant="button-15-bold" style={[TEXT_PRESETS[preset], textStyle]}>
            {text}
          </Text>
        )}
      </ButtonContent>
    </Touchable>
  )
}

const frame = {
  // Padded, so that a caller can make it lower. With its label it is as high as other controls.
  padding: 17,
  borderRadius: controls.radius,
  alignItems: 'center',
  justifyContent: 'center',
} as const

const VIEW_PRESETS = StyleSheet.create({
  primary: { ...frame, backgroundColor: '#0898A0' },
  secondary: { ...frame, backgroundColor: '#71879C1A' },
  link: { ...frame, padding: 0, alignItems: 'flex-start' },
  transparent: { ...frame, backgroundColor: 'transparent' },
  danger: { ...frame, backgroundColor: 'rgba(235, 87, 87, 0.1)' },
})

const label = {
  ...buttonLabel,
  // Makes the button 55 high at any width of the window, and higher only for enlarged text.
  lineHeight: controls.height - 2 * frame.padding,
  // Phones break words that find no room, as "Save" would on a narrow button.
  marginHorizontal: -9,
} as const

const TEXT_PRESETS = StyleSheet.create({
  primary: { ...label, color: '#ffffff' },
  secondary: { ...label, color: '#0898A0' },
  link: { color: '#1d1d1d', fontFamily: 'DMSans-Regular' },
  transparent: { ...label, color: '#0898A0' },
  danger: { ...label, color: '#F34040' },
})

const styles = StyleSheet.create({ disabled: { opacity: 0.5 } })
