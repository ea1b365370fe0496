import { Text } from '@/components/primitives'

/** What is wrong with the field above it. */
export function FieldError({ children }: { children: string }) {
  return (
    <Text role="alert" variant="reg-14-text" fontWeight="700" color="red" ml="s" mt="s">
      {children}
    </Text>
  )
}
