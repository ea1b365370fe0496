import { Text } from '@/components/primitives'
import { Entrance } from '@/platform/entrance'

export function Footer({ onPress }: { onPress: () => void }) {
  return (
    <Entrance animation="zoomIn">
      <Text color="soft-tect" textAlign="center" mt="m" mb={28}>
        Don't have an account?{' '}
        <Text variant="links-15-bold" color="primary" onPress={onPress}>
          Sign up
        </Text>
      </Text>
    </Entrance>
  )
}
