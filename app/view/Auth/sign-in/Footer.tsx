import { Text } from '@/components/primitives'
import { Entrance } from '@/platform/entrance'

export function Footer({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  return (
    <Entrance animation="zoomIn">
      <Text
        role="button"
        aria-disabled={disabled}
        color="soft-tect"
        textAlign="center"
        py={11}
        mt={5}
        mb={17}
        onPress={disabled ? undefined : onPress}
      >
        Don't have an account?{' '}
        <Text variant="links-15-bold" color={disabled ? 'soft-tect' : 'primary'}>
          Sign up
        </Text>
      </Text>
    </Entrance>
  )
}
