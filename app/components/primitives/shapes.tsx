import type { SpacingToken } from '@/components/theme/tokens'

import { Box, type BoxProps } from './Box'
import { type Color, resolveSpace } from './style-props'
import { useTheme } from './theme'

export function Circle({ size, ...props }: BoxProps & { size: number }) {
  return (
    <Box
      width={size}
      height={size}
      borderRadius={size / 2}
      alignItems="center"
      justifyContent="center"
      {...props}
    />
  )
}

export function Divider({ color = 'offWhite0003', ...props }: BoxProps & { color?: Color }) {
  return <Box height={1} alignSelf="stretch" backgroundColor={color} {...props} />
}

type Reach = SpacingToken | number | { custom: number }
type BleedProps = Omit<BoxProps, 'left' | 'right' | 'top'> & {
  horizontal?: Reach
  left?: Reach
  right?: Reach
  top?: Reach
}

/** Lets its children reach out past the parent's padding. */
export function Bleed({
  horizontal = 0,
  left = horizontal,
  right = horizontal,
  top = 0,
  ...props
}: BleedProps) {
  const theme = useTheme()
  return (
    <Box
      marginLeft={-resolveSpace(left, theme)}
      marginRight={-resolveSpace(right, theme)}
      marginTop={-resolveSpace(top, theme)}
      {...props}
    />
  )
}
