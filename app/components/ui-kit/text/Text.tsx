import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native'

import { Text as BaseText } from '@/components/primitives'

import { type KitTextType, type KitTextVariant, useTextStyles } from './useTextStyles'

type KitTextProps = TextProps & {
  /** Picks the font. */
  type?: KitTextType
  /** Picks the colour. */
  variant?: KitTextVariant
  textStyle?: StyleProp<TextStyle>
}

export function Text({ type, variant, textStyle, style, ...props }: KitTextProps) {
  const styles = useTextStyles(type, variant)
  const look = StyleSheet.flatten([styles.text, textStyle, style])
  const { fontSize = 0, lineHeight = 0 } = look

  return (
    <BaseText
      {...props}
      // Letters larger than the type's line get a line of their own, or they would be cut off.
      style={fontSize > lineHeight ? { ...look, lineHeight: undefined } : look}
    />
  )
}
