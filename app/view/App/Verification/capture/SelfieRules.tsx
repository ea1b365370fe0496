import { Box, Text } from '@/components/primitives'
import { getEmoji } from '@/services/helpers'

/** What a selfie must not be. */
export const SelfieRules = ({ rules }: { rules: string[] }) => (
  <Box bg="offWhite0003" borderRadius={10} p="m" mt="l">
    <Text color="red" fontWeight="700" containsEmoji>
      Not allowed {getEmoji('warning')}
    </Text>
    {rules.map((rule) => (
      <Text key={rule} mt="s" containsEmoji>
        - {rule} {getEmoji('x')}
      </Text>
    ))}
  </Box>
)
