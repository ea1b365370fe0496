import { Icon } from '@/components/icons'
import { Box, Text } from '@/components/primitives'

/** For a list that fills by itself once the user does something. */
export const EmptyList = ({ text }: { text: string }) => (
  <Box alignItems="center" px="m">
    <Icon name="empty-filter" size={60} />
    <Text color="soft-tect" textAlign="center" mt="m">
      {text}
    </Text>
  </Box>
)
