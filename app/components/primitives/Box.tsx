import type { ComponentPropsWithRef, ElementType } from 'react'
import { View } from 'react-native'

import type { ColorToken } from '@/components/theme/tokens'

import { resolveColor, splitProps, type ViewStyleProps } from './style-props'
import { useTheme } from './theme'

type OwnProps<Element> = ViewStyleProps & {
  /** Drawn in place of a view. It gets the resolved style as `style`, all other props unchanged. */
  as?: Element
  visible?: boolean
}

export type BoxProps<Element extends ElementType = typeof View> = OwnProps<Element> &
  Omit<ComponentPropsWithRef<Element>, keyof OwnProps<Element> | 'color'> &
  ('color' extends keyof ComponentPropsWithRef<Element>
    ? { color?: ColorToken | (string & {}) }
    : unknown)

export function Box<Element extends ElementType = typeof View>({
  as,
  visible = true,
  ...props
}: BoxProps<Element>) {
  const theme = useTheme()
  if (!visible) return null

  const { style, rest } = splitProps(props, theme)
  if (typeof rest.color === 'string') rest.color = resolveColor(rest.color, theme)

  const Drawn: ElementType = as ?? View
  return <Drawn {...rest} style={rest.style ? [style, rest.style].flat() : style} />
}
