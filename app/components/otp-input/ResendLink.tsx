import { ActivityIndicator } from 'react-native'

import { TextLink } from '@/components/buttons/TextLink'
import { Box } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

import type { useCountDown } from './useCountDown'

type Props = Pick<ReturnType<typeof useCountDown>, 'countDown' | 'isRunning'> & {
  isLoading?: boolean
  onPress: () => void
}

/** Sends a code again, but not before the time is up. */
export const ResendLink = ({ countDown, isRunning, isLoading = false, onPress }: Props) => (
  <Box height={44} alignItems="center" justifyContent="center">
    {isLoading ? (
      <ActivityIndicator aria-label="Loading" color={colors['soft-tect']} />
    ) : (
      <TextLink disabled={isRunning} onPress={onPress}>
        {isRunning ? `Resend code in ${countDown}s` : 'Resend code'}
      </TextLink>
    )}
  </Box>
)
