import { Text } from '@/components/primitives'
import { Entrance } from '@/platform/entrance'

export function Footer({ onPress }: { onPress: () => void }) {
  return (
    <Entrance animation="zoomIn">
      <Text color="soft-tect" textAlign="center" py={11} mt={5} mb={17} onPress={onPress}>
        Don't have an account?{' '}
        <Text variant="links-15-bold" color="primary">
          Sign up
        </Text>
      </Text>
    </Entrance>
  )
}
