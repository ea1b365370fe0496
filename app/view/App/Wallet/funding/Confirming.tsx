import { ActivityIndicator } from 'react-native'

import { Box, Text } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

/** Takes the place of a page while the server finds out whether a payment has arrived. */
export const Confirming = () => (
  <Box flexGrow={1} alignItems="center" justifyContent="center" gap="m" pb="xl">
    <ActivityIndicator aria-hidden size="large" color={colors.primary} />
    <Text role="status" color="soft-tect">
      Confirming transaction
    </Text>
  </Box>
)
