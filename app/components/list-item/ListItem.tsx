import type { ReactNode } from 'react'

import { Box, Text } from '@/components/primitives'

/** A point of a list. */
export const ListItem = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" gap="s">
    <Text variant="body-13-regular" color="soft-tect">
      •
    </Text>
    <Text variant="body-13-regular" color="soft-tect" flexShrink={1}>
      {children}
    </Text>
  </Box>
)
