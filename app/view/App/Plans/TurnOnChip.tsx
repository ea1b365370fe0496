import { Text } from '@/components/primitives'

/** In a row: what the user could turn on there. */
export const TurnOnChip = ({ text }: { text: string }) => (
  <Text variant="body-13-regular" color="orange001" px={12} py={5} bg="orange003" borderRadius="xl">
    {text}
  </Text>
)
