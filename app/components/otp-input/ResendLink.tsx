import { ActivityIndicator } from 'react-native'

import { TextLink } from '@/components/buttons/TextLink'
import { Box } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = { secondsLeft: number; isLoading?: boolean; onPress: () => void }

/** Sends a code again, but not before the time is up. */
export function ResendLink({ secondsLeft, isLoading = false, onPress }: Props) {
  const isWaiting = secondsLeft > 0

  return (
    <Box height={44} alignItems="center" justifyContent="center">
      {isLoading ? (
        <ActivityIndicator aria-label="Loading" color={colors['soft-tect']} />
      ) : (
        <TextLink disabled={isWaiting} onPress={onPress}>
          {isWaiting ? `Resend code in ${secondsLeft}s` : 'Resend code'}
        </TextLink>
      )}
    </Box>
  )
}
