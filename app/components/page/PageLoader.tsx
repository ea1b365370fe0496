import { ActivityIndicator } from 'react-native'

import { Box } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

/** Takes the room of what is still loading, where a whole page waits. */
export const PageLoader = () => (
  <Box flexGrow={1} alignItems="center" justifyContent="center" py="xl">
    <ActivityIndicator aria-label="Loading" size="large" color={colors.primary} />
  </Box>
)
