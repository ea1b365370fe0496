import type { ReactNode } from 'react'

import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { copyToClipboard } from '@/services/helpers/clipboard'

type Props = {
  label: string
  value?: string
  /** Draws the value in a way of its own. */
  children?: ReactNode
}

/** A detail of an account or a card, which can be copied. */
export const CopyRow = ({ label, value, children }: Props) => (
  <Box flex={1} flexDirection="row" alignItems="center" gap={4} py={12}>
    <Box flex={1}>
      <Text variant="body-13-regular" color="soft-tect" numberOfLines={1}>
        {label}
      </Text>
      {/* The row keeps its height while there is nothing to show. */}
      <Text variant="num-reg-16">{children ?? (value || ' ')}</Text>
    </Box>
    <Touchable
      aria-label={`Copy ${label}`}
      hitSlop={6}
      onPress={() => {
        if (value) copyToClipboard(value)
      }}
    >
      <Icon name="clipboard-outline" size={32} />
    </Touchable>
  </Box>
)
