import { type ComponentPropsWithRef, createContext, useContext } from 'react'
import { Platform, Text as NativeText, type TextStyle } from 'react-native'

import { screenHeight, screenWidth } from '@/components/theme'
import type { TextVariant } from '@/components/theme/tokens'
import { typeface } from '@/components/theme/typeface'

import { type Color, resolveColor, splitProps, type TextStyleProps } from './style-props'
import { useTheme } from './theme'

export type TextProps = Omit<ComponentPropsWithRef<typeof NativeText>, keyof TextStyleProps> &
  TextStyleProps & {
    variant?: TextVariant
    color?: Color
    fontSize?: number | { phone: number; tablet: number }
    uppercase?: boolean
    /** Emoji are taller than letters: Android cuts off their tops unless it pads the lines. */
    containsEmoji?: boolean
  }

const device = Math.min(screenWidth, screenHeight) < 600 ? 'phone' : 'tablet'

/** The font of the text around this one, from which it takes over what it does not set itself. */
const OuterFont = createContext<string | undefined>(undefined)

export function Text({
  variant,
  color,
  fontSize,
  uppercase = false,
  containsEmoji = false,
  ...props
}: TextProps) {
  const theme = useTheme()
  const outerFont = useContext(OuterFont)
  const { style: tokenStyle, rest } = splitProps(props, theme)

  const base: TextStyle =
    outerFont && !variant
      ? { fontFamily: outerFont }
      : theme.textVariants[variant ?? 'body-15-regular']
  const style = typeface([
    base,
    // Set below, unless the caller does.
    { lineHeight: undefined },
    !outerFont && { color: theme.colors['neutral-dark-mode'] },
    Platform.OS === 'android' && { includeFontPadding: containsEmoji },
    color && { color: resolveColor(color, theme) },
    fontSize !== undefined && {
      fontSize: typeof fontSize === 'number' ? fontSize : fontSize[device],
    },
    uppercase && { textTransform: 'uppercase' },
    tokenStyle,
    props.style,
  ])
  // Lines grow with their letters, or large figures are cut off.
  if (style.lineHeight === undefined && base.lineHeight && base.fontSize && style.fontSize) {
    style.lineHeight = Math.round((base.lineHeight * style.fontSize) / base.fontSize)
  }

  const text = (
    <NativeText role={props.onPress && (outerFont ? 'link' : 'button')} {...rest} style={style} />
  )
  return typeof props.children === 'object' ? (
    <OuterFont value={style.fontFamily}>{text}</OuterFont>
  ) : (
    text
  )
}
