import {
  ActivityIndicator,
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

import { Text, Touchable, type TouchableProps } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'

type GenericButtonProps = TouchableProps & {
  variant?: 'primary' | 'secondary' | 'transparent' | 'danger'
  buttonText?: string
  textColor?: ColorValue
  buttonStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  isLoading?: boolean
}

export function GenericButton({
  variant = 'secondary',
  buttonText,
  textColor,
  buttonStyle,
  textStyle,
  children,
  isLoading = false,
  disabled = false,
  ...props
}: GenericButtonProps) {
  const { theme } = useTheme()
  const fills = {
    primary: theme.primaryColor,
    secondary: theme.secondaryColor,
    transparent: 'transparent',
    danger: theme.red10,
  }
  const isDimmed = disabled && (variant === 'primary' || variant === 'secondary')

  return (
    <Touchable
      aria-busy={isLoading}
      disabled={disabled}
      style={[
        styles.frame,
        { backgroundColor: fills[variant], opacity: isDimmed ? 0.5 : 1 },
        buttonStyle,
      ]}
      {...props}
    >
      {children ||
        (isLoading ? (
          <ActivityIndicator
            size="large"
            color={textColor ?? theme.primarySurface}
            aria-label={buttonText}
          />
        ) : (
          <Text style={[styles.label, { color: textColor }, textStyle]}>{buttonText}</Text>
        ))}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  frame: {
    height: 55,
    borderRadius: 5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontFamily: 'DMSans-Regular', fontSize: 15, fontWeight: '600' },
})
