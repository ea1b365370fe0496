import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native'

import { FieldInput } from '@/components/field/FieldInput'
import { Touchable, type TouchableProps } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { Body, P } from '@/components/typography'

type NumericInputProps = Omit<TextInputProps, 'style'> & {
  placeHolderText?: string
  placeHolderTextColor?: string
  style?: StyleProp<ViewStyle>
  inputStyle?: TextInputProps['style']
  leftContent?: string
  /** Writes "Phone Number" on the border. */
  hasLabel?: boolean
}

export function NumericInput({
  placeHolderText,
  placeHolderTextColor,
  style,
  inputStyle,
  leftContent = '',
  hasLabel = false,
  ...props
}: NumericInputProps) {
  const { theme } = useTheme()

  return (
    <View style={[styles.box, { borderColor: theme.primaryColor }, style]}>
      <Body text={leftContent} type="dark" />
      <View style={[styles.line, { backgroundColor: theme.primaryColor }]} />
      <FieldInput
        aria-label={hasLabel ? 'Phone Number' : placeHolderText}
        placeholder={placeHolderText}
        placeholderTextColor={placeHolderTextColor ?? theme.tertiaryColor}
        {...props}
        style={[styles.text, { color: theme.tertiaryColor }, inputStyle]}
      />
      {hasLabel && (
        <View aria-hidden style={[styles.label, { backgroundColor: theme.primarySurface }]}>
          <P text="Phone Number" />
        </View>
      )}
    </View>
  )
}

type InputProps = TouchableProps & { placeHolderText?: string; hasIcon?: boolean; Icon?: ReactNode }

/** A button in the shape of a field. */
export function Input({
  placeHolderText = '',
  hasIcon = false,
  Icon,
  style,
  ...props
}: InputProps) {
  const { theme } = useTheme()

  return (
    <Touchable style={[styles.box, { borderColor: theme.primaryColor }, style]} {...props}>
      <P text={placeHolderText} style={{ color: theme.tertiaryColor }} />
      {hasIcon && Icon}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  box: {
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 35,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 5,
    backgroundColor: 'rgba(230, 245, 246, 0.2)',
  },
  line: { width: 1, height: '60%' },
  text: {
    height: '100%',
    fontFamily: 'DMSans-Medium',
    fontSize: 17,
    fontWeight: '600',
    opacity: 0.8,
  },
  label: { position: 'absolute', top: -11, left: 12, paddingHorizontal: 8 },
})
