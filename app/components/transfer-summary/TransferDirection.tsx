import { AlertText } from '@/components/alert-text/AlertText'
import { Icon } from '@/components/icons'
import { Box } from '@/components/primitives'

import { DirectionStrip, type TransferEnd } from './DirectionStrip'

type Props = { source?: TransferEnd; destination: TransferEnd; error?: string }

/** Where the money comes from and where it goes. */
export const TransferDirection = ({ source, destination, error }: Props) => (
  <Box minHeight={104}>
    {error ? (
      // Begins halfway down the strip, whose upper corners would show it.
      <Box position="absolute" top={35} bottom={0} left={0} right={0} bg="red" borderRadius="l" />
    ) : null}
    <DirectionStrip left={source} right={destination} />
    {error ? (
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap={6}
        minHeight={34}
        px="m"
        py={6}
      >
        <Icon name="info-light" size={16} />
        <AlertText variant="body-13-regular" color="white" flexShrink={1}>
          {error}
        </AlertText>
      </Box>
    ) : null}
  </Box>
)
