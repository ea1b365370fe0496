import { Glyph } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = { title: string; linkText: string; disabled?: boolean; onPress: () => void }

/** A heading with the way to more of what stands below it. */
export const PageHead = ({ title, linkText, disabled = false, onPress }: Props) => (
  // Above what follows, so that the whole room around the link takes presses.
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" px="m" zIndex={1}>
    <Text role="heading" variant="header-h3-18-reg">
      {title}
    </Text>
    <Touchable
      disabled={disabled}
      hitSlop={12}
      style={{ flexDirection: 'row', alignItems: 'center', marginRight: -6 }}
      onPress={onPress}
    >
      <Text variant="links-15-bold" color={disabled ? 'text0004' : 'primary'}>
        {linkText}
      </Text>
      <Glyph name="chevron-forward" size={20} color={disabled ? colors.text0004 : colors.primary} />
    </Touchable>
  </Box>
)
