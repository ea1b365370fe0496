import { Glyph, Icon } from '@/components/icons'
import { Box, Circle, Text, useTheme } from '@/components/primitives'

type TransferEnd = { title: string; description?: string | number }

type Props = { source?: TransferEnd; destination: TransferEnd; error?: string }

/** Where the money comes from and where it goes. */
export function TransferDirection({ source, destination, error }: Props) {
  const { colors } = useTheme()

  return (
    <Box minHeight={104}>
      {error ? (
        // Begins halfway down the strip, whose upper corners would show it.
        <Box position="absolute" top={35} bottom={0} left={0} right={0} bg="red" borderRadius="l" />
      ) : null}
      <Box
        flexDirection="row"
        alignItems="center"
        gap={12}
        height={70}
        px="m"
        bg="offWhite0003"
        borderRadius="l"
      >
        <End end={source} textAlign="left" />
        <Circle size={32} bg="background">
          <Glyph name="md-arrow-forward" size={18} color={colors.primary} />
        </Circle>
        <End end={destination} textAlign="right" />
      </Box>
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
          <Text role="alert" variant="body-13-regular" color="white" flexShrink={1}>
            {error}
          </Text>
        </Box>
      ) : null}
    </Box>
  )
}

function End({ end, textAlign }: { end?: TransferEnd; textAlign: 'left' | 'right' }) {
  return (
    <Box flex={1}>
      <Text fontWeight="500" numberOfLines={1} textAlign={textAlign}>
        {end?.title}
      </Text>
      {end?.description ? (
        <Text variant="body-13-regular" color="soft-tect" numberOfLines={1} textAlign={textAlign}>
          {end.description}
        </Text>
      ) : null}
    </Box>
  )
}
