import type { DimensionValue, TextStyle, ViewStyle } from 'react-native'

import type { ColorToken, RadiusToken, SpacingToken } from '@/components/theme/tokens'

import type { Theme } from './theme'

/** A value without a token, used as it stands. */
type Custom<Value> = { custom: Value }

export type Space = SpacingToken | number | Custom<DimensionValue>
type Radius = RadiusToken | number | Custom<number>
export type Color = ColorToken | Custom<string>

/** Props that describe a view's style, and the tokens that they take. */
const VIEW_PROPS = {
  margin: 'spacing',
  marginTop: 'spacing',
  marginBottom: 'spacing',
  marginLeft: 'spacing',
  marginRight: 'spacing',
  marginHorizontal: 'spacing',
  marginVertical: 'spacing',
  padding: 'spacing',
  paddingTop: 'spacing',
  paddingBottom: 'spacing',
  paddingLeft: 'spacing',
  paddingRight: 'spacing',
  paddingHorizontal: 'spacing',
  paddingVertical: 'spacing',
  gap: 'spacing',
  rowGap: 'spacing',
  columnGap: 'spacing',

  borderRadius: 'radii',
  borderTopLeftRadius: 'radii',
  borderTopRightRadius: 'radii',
  borderBottomLeftRadius: 'radii',
  borderBottomRightRadius: 'radii',

  backgroundColor: 'colors',
  borderColor: 'colors',
  borderTopColor: 'colors',
  borderBottomColor: 'colors',
  borderLeftColor: 'colors',
  borderRightColor: 'colors',
  shadowColor: 'colors',

  borderWidth: 'plain',
  borderTopWidth: 'plain',
  borderBottomWidth: 'plain',
  borderLeftWidth: 'plain',
  borderRightWidth: 'plain',
  borderStyle: 'plain',
  boxShadow: 'plain',
  shadowOffset: 'plain',
  shadowOpacity: 'plain',
  shadowRadius: 'plain',
  elevation: 'plain',
  opacity: 'plain',
  overflow: 'plain',
  pointerEvents: 'plain',
  transform: 'plain',

  flex: 'plain',
  flexDirection: 'plain',
  flexGrow: 'plain',
  flexShrink: 'plain',
  flexBasis: 'plain',
  flexWrap: 'plain',
  alignItems: 'plain',
  alignSelf: 'plain',
  alignContent: 'plain',
  justifyContent: 'plain',
  display: 'plain',
  aspectRatio: 'plain',
  width: 'plain',
  minWidth: 'plain',
  maxWidth: 'plain',
  height: 'plain',
  minHeight: 'plain',
  maxHeight: 'plain',
  position: 'plain',
  top: 'plain',
  right: 'plain',
  bottom: 'plain',
  left: 'plain',
  zIndex: 'plain',
} as const

const TEXT_PROPS = {
  fontFamily: 'plain',
  fontStyle: 'plain',
  fontWeight: 'plain',
  letterSpacing: 'plain',
  lineHeight: 'plain',
  textAlign: 'plain',
  textDecorationLine: 'plain',
  textTransform: 'plain',
} as const

const SHORTHANDS = {
  bg: 'backgroundColor',
  m: 'margin',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  p: 'padding',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
  cg: 'columnGap',
  rg: 'rowGap',
} as const

type LongProps = {
  [name in keyof typeof VIEW_PROPS]?: {
    spacing: Space
    radii: Radius
    colors: Color
    plain: ViewStyle[name & keyof ViewStyle] | Custom<ViewStyle[name & keyof ViewStyle]>
  }[(typeof VIEW_PROPS)[name]]
}

export type ViewStyleProps = LongProps & {
  [name in keyof typeof SHORTHANDS]?: LongProps[(typeof SHORTHANDS)[name]]
}

export type TextStyleProps = ViewStyleProps & Pick<TextStyle, keyof typeof TEXT_PROPS>

type Scale = 'spacing' | 'radii' | 'colors' | 'plain'

const scales = new Map<string, Scale>(Object.entries({ ...VIEW_PROPS, ...TEXT_PROPS }))
const longNames = new Map<string, string>(Object.entries(SHORTHANDS))

function resolve(value: unknown, scale: Scale, theme: Theme) {
  if (typeof value === 'object' && value !== null && 'custom' in value) return value.custom
  if (typeof value !== 'string' || scale === 'plain') return value
  const tokens: Partial<Record<string, unknown>> = theme[scale]
  return tokens[value] ?? value
}

export const resolveColor = (color: string | Custom<string>, theme: Theme) =>
  resolve(color, 'colors', theme) as string

export const resolveSpace = (space: Space, theme: Theme) => Number(resolve(space, 'spacing', theme))

/** Sorts props into the style that they describe and those meant for the element itself. */
export function splitProps(props: Record<string, unknown>, theme: Theme) {
  const style: Record<string, unknown> = {}
  const rest: Record<string, unknown> = {}
  for (const name in props) {
    const longName = longNames.get(name) ?? name
    const scale = scales.get(longName)
    if (!scale) rest[name] = props[name]
    else if (props[name] !== undefined) style[longName] = resolve(props[name], scale, theme)
  }
  return { style, rest }
}
