import type { ReactNode } from 'react'

import { Text, type TextProps } from '@/components/primitives'
import { getComputedHeight, getComputedWidth } from '@/components/theme'
import { type ThemePalette, useTheme } from '@/components/theme/palette'
import { Entrance, type EntranceName } from '@/platform/entrance'

const COLORS = {
  dark: 'tertiaryColor',
  light: 'primaryTextColor',
  primary: 'primaryColor',
  white: 'primarySurface',
  danger: 'error',
  success: 'success',
} satisfies Record<string, keyof ThemePalette>

type FadingTextProps = Omit<TextProps, 'color' | 'fontSize' | 'children'> & {
  text: ReactNode
  /** In units of the design's grid. */
  fontsize?: number
  type?: keyof typeof COLORS
  animation?: EntranceName
  animationDuration?: number
}

type HeaderProps = FadingTextProps & { type?: 'dark' | 'light' | 'primary' | 'white' }

export const Header = ({ fontsize = 30, type = 'dark', ...props }: HeaderProps) => (
  <FadingText
    role="heading"
    variant="header-20-reg"
    size={getComputedHeight(fontsize)}
    type={type}
    {...props}
  />
)

export const P = ({ fontsize = 15, ...props }: FadingTextProps) => (
  <FadingText fontWeight="600" size={getComputedWidth(fontsize)} {...props} />
)

export const Body = ({ fontsize = 17, ...props }: FadingTextProps) => (
  <FadingText fontFamily="DMSans-Medium" size={getComputedHeight(fontsize)} {...props} />
)

function FadingText({
  text,
  size,
  type = 'light',
  animation = 'fadeIn',
  animationDuration = 800,
  style,
  ...props
}: FadingTextProps & { size: number }) {
  const { theme } = useTheme()
  return (
    <Entrance animation={animation} duration={animationDuration}>
      <Text {...props} fontSize={size} style={[{ color: theme[COLORS[type]] }, style]}>
        {text}
      </Text>
    </Entrance>
  )
}
