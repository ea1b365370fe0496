import { Icon } from '@/components/icons'
import { Box, Divider, Text, Touchable } from '@/components/primitives'

type Props = { name: string; badge?: string; onPress: () => void }

/** A kind of document to choose from a list. */
export const IDTypeRow = ({ name, badge, onPress }: Props) => (
  <Touchable onPress={onPress}>
    <Box flexDirection="row" alignItems="center" gap="m" minHeight={56}>
      <Text variant="body-17-regular" flex={1}>
        {name}
      </Text>
      {badge && (
        <Box bg="orange003" borderRadius={10} px="s" py={3}>
          <Text variant="label-10" color="orange001">
            {badge}
          </Text>
        </Box>
      )}
      <Icon name="arrow-right" size={12} />
    </Box>
    <Divider />
  </Touchable>
)
