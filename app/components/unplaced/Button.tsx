import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'

import { ButtonContent, buttonFrame, buttonLabel } from '@/components/buttons/ButtonContent'
import { Text, Touchable, type TouchableProps } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { mainButton } from '@/platform/enterKey'
import { isSecondTap } from '@/platform/secondTap'

export type KitButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'danger' | 'transparent'

type ButtonProps = Omit<TouchableProps, 'style'> & {
  variant?: KitButtonVariant
  /** The label. */
  children: ReactNode
  /** Does not stop presses: give `disabled` as well where they must stop. */
  isLoading?: boolean
  /** Does not change the colour. */
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  Icon?: ReactElement
  /** Without it the icon is not drawn. */
  iconPosition?: 'left' | 'right'
}

export function Button({
  variant = 'primary',
  children,
  isLoading = false,
  disabled = false,
  textStyle,
  containerStyle,
  Icon,
  iconPosition,
  onPress,
  ...props
}: ButtonProps) {
  const { wrapper, color } = useButtonStyles(variant)

  return (
    <Touchable
      aria-busy={isLoading}
      disabled={disabled}
      {...(variant === 'primary' && mainButton)}
      {...props}
      onPress={(event) => {
        if (!isSecondTap(event)) onPress?.(event)
      }}
      style={[wrapper, containerStyle, { opacity: disabled ? 0.5 : 1 }]}
    >
      <ButtonContent isLoading={isLoading} spinnerColor={color}>
        <View style={styles.content}>
          {iconPosition === 'left' && Icon}
          <Text style={[buttonLabel, styles.label, textStyle, { color }]}>{children}</Text>
          {iconPosition === 'right' && <View style={styles.end}>{Icon}</View>}
        </View>
      </ButtonContent>
    </Touchable>
  )
}

function useButtonStyles(variant: KitButtonVariant) {
  const { theme } = useTheme()
  const teal = theme.primaryColor

  const { color, ...fill } = {
    primary: { color: theme.primarySurface, backgroundColor: teal },
    secondary: { color: teal, backgroundColor: theme.secondaryButton },
    tertiary: {
      color: teal,
      backgroundColor: theme.primarySurface,
      borderWidth: 1,
      borderColor: theme.lightStroke,
    },
    danger: { color: theme.error, backgroundColor: theme.red10 },
    transparent: { color: teal, backgroundColor: 'transparent' },
  }[variant]

  return { color, wrapper: [buttonFrame, fill] }
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
  },
  label: { flexShrink: 1 },
  end: { flexGrow: 1, alignItems: 'flex-end' },
})
