import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = { title: string; linkText: string; onPress: () => void }

/** Stands above the first rows of a list, and leads to the whole of it. */
export const SectionHeader = ({ title, linkText, onPress }: Props) => (
  // Above what follows, so that the whole room around the link takes presses.
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" mb="s" zIndex={1}>
    <Text role="heading" variant="header-h3-18-reg">
      {title}
    </Text>
    <Touchable
      hitSlop={12}
      style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}
      onPress={onPress}
    >
      <Text variant="links-15-bold" color="primary">
        {linkText}
      </Text>
      <Icon name="arrow-right" size={10} color={colors.primary} />
    </Touchable>
  </Box>
)
