import type { ReactNode } from 'react'

import { Icon } from '@/components/icons'
import { Box, Circle, Text, Touchable } from '@/components/primitives'

type Props = {
  title: string
  subtitle: string
  /** Stands in place of the plus sign. */
  icon?: ReactNode
  onPress: () => void
  /** For a slot that holds a file. */
  onDelete?: () => void
}

/** A place for a file that the user adds. */
export const FileSlot = ({ title, subtitle, icon, onPress, onDelete }: Props) => (
  <Box flexDirection="row" alignItems="center" gap={12} minHeight={80}>
    <Touchable style={{ flex: 1 }} onPress={onPress}>
      <Box flexDirection="row" alignItems="center" gap={12} py="m">
        {icon ?? (
          <Circle size={40} bg="teal004">
            <Icon name="plus" size={16} />
          </Circle>
        )}
        <Box flex={1}>
          <Text variant="body-17-regular" numberOfLines={1}>
            {title}
          </Text>
          <Text variant="body-13-regular" color="soft-tect">
            {subtitle}
          </Text>
        </Box>
      </Box>
    </Touchable>
    {onDelete && (
      <Touchable aria-label={`Delete ${title}`} onPress={onDelete}>
        <Circle size={42} bg={{ custom: 'rgba(235, 87, 87, 0.1)' }}>
          <Icon name="trash" size={18} />
        </Circle>
      </Touchable>
    )}
  </Box>
)
