import { Text } from '@/components/primitives'

export const Heading = ({ text }: { text: string }) => (
  <Text role="heading" variant="num-reg-16" textAlign="center" mb="s">
    {text}
  </Text>
)
