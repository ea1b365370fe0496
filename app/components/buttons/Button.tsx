import { Keyboard, Platform, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'

import { Text, Touchable, type TouchableProps } from '@/components/primitives'
import { colors, controls } from '@/components/theme/tokens'
import { mainButton } from '@/platform/enterKey'
import { isSecondTap } from '@/platform/secondTap'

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
  const label = (
    <Text variant="button-15-bold" style={[TEXT_PRESETS[preset], textStyle]}>
      {text}
    </Text>
  )

  return (
    <Touchable
      aria-busy={isLoading}
      hitSlop={preset === 'link' ? 12 : undefined}
      {...(preset === 'primary' && mainButton)}
      {...props}
      style={[VIEW_PRESETS[preset], style, disabled && styles.disabled]}
      // In browsers a disabled button loses the focus, which is needed again after a refusal.
      disabled={disabled || (isLoading && Platform.OS !== 'web')}
      onPress={(event) => {
        if (isLoading || isSecondTap(event)) return
        Keyboard.dismiss()
        onPress?.(event)
      }}
    >
      <ButtonContent isLoading={isLoading} spinnerColor={TEXT_PRESETS[preset].color}>
        {children ||
          (preset === 'link' ? (
            label
          ) : (
            <View style={styles.label}>
              <View style={styles.space} />
              {label}
              <View style={styles.space} />
            </View>
          ))}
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
  primary: { ...frame, backgroundColor: colors.teal001 },
  secondary: { ...frame, backgroundColor: `${colors.offWhite0004}1A` },
  link: { ...frame, padding: 0, alignItems: 'flex-start' },
  transparent: { ...frame, backgroundColor: 'transparent' },
  danger: { ...frame, backgroundColor: 'rgba(235, 87, 87, 0.1)' },
})

const framedLabel = {
  ...buttonLabel,
  // Makes the button 55 high at any width of the window, and higher only for enlarged text.
  lineHeight: controls.height - 2 * frame.padding,
  flexShrink: 0,
  maxWidth: '100%',
} as const

const TEXT_PRESETS = StyleSheet.create({
  primary: { ...framedLabel, color: '#ffffff' },
  secondary: { ...framedLabel, color: colors.teal001 },
  link: { color: '#1d1d1d', fontFamily: 'DMSans-Regular' },
  transparent: { ...framedLabel, color: colors.teal001 },
  danger: { ...framedLabel, color: '#F34040' },
})

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  label: { flexDirection: 'row', marginHorizontal: -9 },
  // Gives way on a narrow button, where phones would break a word like "Save".
  space: { width: 21, flexShrink: 1 },
})
