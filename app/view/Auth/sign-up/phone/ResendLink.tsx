import { ActivityIndicator } from 'react-native'

import { Text } from '@/components/primitives'

type Props = { secondsLeft: number; isSending?: boolean; onPress: () => void }

/** Sends a code again, but not before the time is up. */
export function ResendLink({ secondsLeft, isSending = false, onPress }: Props) {
  if (isSending) return <ActivityIndicator aria-label="Sending the code" />

  const isWaiting = secondsLeft > 0
  return (
    <Text
      role="button"
      aria-disabled={isWaiting}
      variant="links-15-bold"
      color={isWaiting ? 'soft-tect' : 'primary'}
      textAlign="center"
      onPress={isWaiting ? undefined : onPress}
    >
      {isWaiting ? `Resend code in ${secondsLeft}s` : 'Resend code'}
    </Text>
  )
}
