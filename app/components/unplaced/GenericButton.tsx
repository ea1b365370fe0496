/*
 * Draws a button whose fill and content colour follow from its variant and the current theme.
 * Children replace the standard content altogether, spinner included, so a caller who passes them
 * has to show the loading state too.
 */
import { type ColorValue, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { ButtonContent, buttonFrame, buttonLabel } from '@/components/buttons/ButtonContent'
import { Text, Touchable, type TouchableProps } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { mainButton } from '@/platform/enterKey'

type GenericButtonProps = TouchableProps & {
  variant?: 'primary' | 'secondary' | 'transparent' | 'danger'
  buttonText?: string
  textColor?: ColorValue
  buttonStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /** Does not stop presses: give `disabled` as well where they must stop. */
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
  // Each pair holds the fill, then the colour that label and spinner share unless textColor is
  // given.
  const [fill, ownColor] = {
    primary: [theme.primaryColor, theme.primarySurface],
    secondary: [theme.secondaryColor, theme.primaryColor],
    transparent: ['transparent', theme.primaryColor],
    danger: [theme.red10, theme.error],
  }[variant]
  const color = textColor ?? ownColor

  // The remaining props are spread last, so a plain style prop replaces this whole array, fill and
  // dimming included. buttonStyle is merged over it instead.
  return (
    <Touchable
      aria-busy={isLoading}
      disabled={disabled}
      {...(variant === 'primary' && mainButton)}
      style={[buttonFrame, { backgroundColor: fill, opacity: disabled ? 0.5 : 1 }, buttonStyle]}
      {...props}
    >
      {children || (
        <ButtonContent isLoading={isLoading} spinnerColor={color}>
          <Text style={[buttonLabel, { color }, textStyle]}>{buttonText}</Text>
        </ButtonContent>
      )}
    </Touchable>
  )
}
