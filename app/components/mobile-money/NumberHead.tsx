import { Icon } from '@/components/icons'
import { Box, Text } from '@/components/primitives'

/** A mobile-money number that the page is about. */
export const NumberHead = ({ number, network }: { number: string; network: string }) => (
  <Box alignItems="center" my="l">
    <Icon name="hashtag" size={68} />
    <Text variant="header-h1-24-bold" mt="m">
      {number}
    </Text>
    <Text color="soft-tect" uppercase>
      {network}
    </Text>
  </Box>
)
