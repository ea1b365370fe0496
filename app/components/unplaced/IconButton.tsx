/*
 * Draws a round button around a single glyph. It shows no text, so its type demands an aria-label
 * from the caller.
 */
import { StyleSheet } from 'react-native'

import { Glyph, type GlyphName } from '@/components/icons/Glyph'
import { Touchable, type TouchableProps } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'

type Props = TouchableProps & {
  'aria-label': string
  iconName: GlyphName
  iconColor?: string
  backgroundColor?: string
}

export function IconButton({ iconName, iconColor, backgroundColor, style, ...props }: Props) {
  const { theme } = useTheme()

  // hitSlop stands before the spread, so callers can change it. By default it adds 6 on every
  // side, which makes the 33 wide circle respond across 45.
  return (
    <Touchable
      hitSlop={6}
      {...props}
      style={[styles.circle, { backgroundColor: backgroundColor ?? theme.offWhite }, style]}
    >
      <Glyph name={iconName} size={25} color={iconColor ?? theme.primaryColor} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  circle: {
    width: 33,
    height: 33,
    borderRadius: 16.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
