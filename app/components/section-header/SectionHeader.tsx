import { Glyph } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = {
  title: string
  linkText: string
  linkColor?: 'primary' | 'text-black'
  /** Keeps the link in sight before there is more to see. */
  disabled?: boolean
  onPress: () => void
}

/** Stands above a part of something, and leads to the whole of it. */
export function SectionHeader({
  title,
  linkText,
  linkColor = 'primary',
  disabled = false,
  onPress,
}: Props) {
  const color = disabled ? 'soft-tect' : linkColor

  return (
    // Above what follows, so that the whole room around the link takes presses.
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" zIndex={1}>
      <Text role="heading" variant="header-h3-18-reg" flexShrink={1}>
        {title}
      </Text>
      <Touchable
        disabled={disabled}
        hitSlop={12}
        // The arrow has air around it.
        style={{ flexDirection: 'row', alignItems: 'center', marginRight: -6 }}
        onPress={onPress}
      >
        <Text variant="links-15-bold" color={color}>
          {linkText}
        </Text>
        <Glyph name="chevron-forward" size={20} color={colors[color]} />
      </Touchable>
    </Box>
  )
}
