import type { TextStyle } from 'react-native'

import { getComputedWidth } from '@/components/theme'
import { type ThemePalette, useTheme } from '@/components/theme/palette'

type Family =
  | 'DMSans-Regular'
  | 'DMSans-Medium'
  | `TomatoGrotesk-${'Regular' | 'Medium' | 'SemiBold'}`

const font = (
  fontSize: number,
  lineHeight: number,
  fontWeight: TextStyle['fontWeight'] = 'normal',
  fontFamily: Family = 'DMSans-Regular',
): TextStyle => ({
  fontFamily,
  fontWeight,
  fontSize: getComputedWidth(fontSize),
  lineHeight: getComputedWidth(lineHeight),
})

const PLAIN = font(14, 17)

/** The numbers in the names are often not those of the font. */
const TYPES = {
  'r-14-soft': font(14, 20),
  'r-15-soft': font(15, 20),
  'r-16-btn': font(16, 22),
  'r-16-main': font(16, 22),
  'r-17-soft': font(17, 20),
  'r-18-news': font(18, 22),
  'reg-17-main': font(15, 22),
  'reg-15-soft': font(15, 20),
  'reg-17-button': font(15, 20, '600'),
  'reg-22-news': { ...font(22, 26), letterSpacing: -0.5 },
  'bold-14': font(14, 14, '500'),
  'bold-18': font(18, 22, '500'),
  'med-17-tabs': font(17, 20, '500'),
  'links-16-ul-sb': { ...font(16, 16, '600'), textDecorationLine: 'underline' },
  'light-18': font(18, 22, '300'),
  'extra-light-18-card': font(24, 29),
  'label-14-reg': PLAIN,
  'label-12-reg': font(12, 14, '500'),
  'label-10': font(10, 13, '700'),
  'button-14-medium': font(13, 17),
  'body-12-reg': font(12, 16),
  'head-1': font(24, 26, '600', 'TomatoGrotesk-Medium'),
  'head-2': font(28, 34, '700', 'TomatoGrotesk-Medium'),
  'head-2-20': font(20, 26, '500', 'TomatoGrotesk-Regular'),
  'head-mod-18-sb': font(18, 22, '600'),
  'head-mod-20-semibold': font(22, 26, 'normal', 'DMSans-Medium'),
  'h1-24-semibold': font(24, 26, '600', 'TomatoGrotesk-SemiBold'),
  'growth-14-reg': font(16, 19, 'normal', 'TomatoGrotesk-Regular'),
  'num-15-reg': font(15, 20, 'normal', 'TomatoGrotesk-Regular'),
  'num-18-reg': { ...font(18, 22, 'normal', 'TomatoGrotesk-Regular'), letterSpacing: -0.32 },
} satisfies Record<string, TextStyle>

const getColors = (theme: ThemePalette) => ({
  white: theme.primarySurface,
  light: '#71879C',
  danger: theme.error,
  dark: '#333333',
  primary: theme.primaryColor,
  success: theme.success,
  'soft-tect': theme.inactiveTabText,
  black: theme.softBlack,
  green: theme.green,
  orange: theme.orange,
  indigo: theme.indigo,
  gray: theme.gray,
  inactive: theme.inactiveText,
})

export type KitTextType = keyof typeof TYPES
export type KitTextVariant = keyof ReturnType<typeof getColors>

export function useTextStyles(type?: KitTextType, variant: KitTextVariant = 'dark') {
  const { theme } = useTheme()
  const text: TextStyle = { ...(type ? TYPES[type] : PLAIN), color: getColors(theme)[variant] }

  return { text }
}
