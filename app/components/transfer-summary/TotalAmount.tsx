import { Text } from '@/components/primitives'

/** What a page asks to confirm. Long amounts of some currencies are set smaller, on phones. */
export const TotalAmount = ({ children }: { children: string }) => (
  <Text
    variant="header-display-32-reg"
    textAlign="center"
    numberOfLines={1}
    adjustsFontSizeToFit
    my="xl"
  >
    {children}
  </Text>
)
