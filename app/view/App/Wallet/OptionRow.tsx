import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = { name: string; description: string; iconName: string; onPress: () => void }

/** A way to pay in or out, to choose from a list. */
export const OptionRow = ({ name, description, iconName, onPress }: Props) => (
  <Touchable onPress={onPress}>
    <Box flexDirection="row" alignItems="center" gap="m" py="m">
      <Icon name={iconName} size={40} />
      <Box flex={1}>
        <Text variant="body-17-regular">{name}</Text>
        <Text color="soft-tect">{description}</Text>
      </Box>
      <Icon name="arrow-right" size={14} color={colors.offWhite0004} />
    </Box>
  </Touchable>
)
