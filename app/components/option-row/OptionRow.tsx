import type { ReactNode } from 'react'

import { Icon, type IconName } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = {
  iconName?: IconName
  /** An element is drawn as it is. */
  name: ReactNode
  description?: string
  /** One that is closed for now answers a press with a notice, so it can still be pressed. */
  isOpen?: boolean
  onPress: () => void
}

/** One of a list to choose from: a way to pay, a card, a bank. */
export const OptionRow = ({ iconName, name, description, isOpen = true, onPress }: Props) => (
  <Touchable onPress={onPress}>
    <Box flexDirection="row" alignItems="center" gap="m" py="m">
      <Icon name={iconName} size={40} style={{ opacity: isOpen ? 1 : 0.4 }} />
      <Box flex={1}>
        {typeof name === 'string' ? <Text variant="body-17-regular">{name}</Text> : name}
        {description && <Text color="soft-tect">{description}</Text>}
      </Box>
      {isOpen && <Icon name="arrow-right" size={14} color={colors.offWhite0004} />}
    </Box>
  </Touchable>
)
