import {
  ActivityIndicator,
  Keyboard,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native'

import { Text, Touchable, type TouchableProps, useTheme } from '@/components/primitives'
import { getComputedWidth, spacing } from '@/components/theme'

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
  const { colors } = useTheme()

  const content = children || (
    <Text variant="button-15-bold" style={[TEXT_PRESETS[preset], textStyle]}>
      {text}
    </Text>
  )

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
      {isLoading ? (
        <>
          {/* The content keeps its place, so that the button keeps its size. */}
          <View style={styles.hidden}>{content}</View>
          <ActivityIndicator
            style={StyleSheet.absoluteFill}
            color={SPINNER_COLORS[preset] ?? colors.primary}
          />
        </>
      ) : (
        content
      )}
    </Touchable>
  )
}

const frame = {
  padding: spacing.medium,
  borderRadius: 4,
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
  paddingHorizontal: spacing.small,
  fontFamily: 'DMSans-Bold',
  fontSize: getComputedWidth(16),
  textAlign: 'center',
} as const

const TEXT_PRESETS = StyleSheet.create({
  primary: { ...label, color: '#ffffff' },
  secondary: { ...label, color: '#0898A0' },
  link: { color: '#1d1d1d', fontFamily: 'DMSans-Regular' },
  transparent: { ...label, color: '#0898A0' },
  danger: { ...label, color: '#F34040' },
})

const SPINNER_COLORS: Partial<Record<ButtonPreset, string>> = {
  primary: 'white',
  danger: '#F34040',
}

const styles = StyleSheet.create({ disabled: { opacity: 0.5 }, hidden: { opacity: 0 } })
