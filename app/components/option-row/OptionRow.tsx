import type { ReactNode } from 'react'

import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = {
  /** An element is drawn as it is. */
  name: ReactNode
  description: string
  iconName: string
  onPress: () => void
}

/** One of a list to choose from: a way to pay, a card. */
export const OptionRow = ({ name, description, iconName, onPress }: Props) => (
  <Touchable onPress={onPress}>
    <Box flexDirection="row" alignItems="center" gap="m" py="m">
      <Icon name={iconName} size={40} />
      <Box flex={1}>
        {typeof name === 'string' ? <Text variant="body-17-regular">{name}</Text> : name}
        <Text color="soft-tect">{description}</Text>
      </Box>
      <Icon name="arrow-right" size={14} color={colors.offWhite0004} />
    </Box>
  </Touchable>
)
