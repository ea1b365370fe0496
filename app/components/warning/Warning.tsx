import { Icon } from '@/components/icons'
import { Box, Text } from '@/components/primitives'

export const Warning = ({ text }: { text: string }) => (
  <Box flexDirection="row" alignItems="center" gap={12} p="m" bg="lightRed" borderRadius="m">
    <Icon name="warning-red" size={22} />
    <Text variant="body-13-regular" flex={1}>
      {text}
    </Text>
  </Box>
)
