import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { reloadFailed } from '@/api/cache/reload'
import { Button } from '@/components/buttons/Button'
import { Box, Text } from '@/components/primitives'
import { extractErrorMessage } from '@/services/helpers/requests'

import { ErrorIcon } from './ErrorIcon'

type RetryProps = {
  text?: string
  /** The failure, whose message is shown when there is no text. */
  error?: unknown
  /** May return a promise: the button then waits for it. */
  onRetry: () => unknown
  buttonText?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** Stands in place of content that could not be loaded. One press mends all that has failed. */
export function Retry({
  text,
  error,
  onRetry,
  buttonText = 'Tap to retry',
  containerStyle,
}: RetryProps) {
  const [isRetrying, setIsRetrying] = useState(false)

  const handlePress = async () => {
    setIsRetrying(true)
    try {
      const answer = onRetry()
      // Nobody waits for the others: one may be silent for a minute.
      void reloadFailed()
      await answer
    } finally {
      setIsRetrying(false)
    }
  }

  return (
    <Box width="100%" alignItems="center" justifyContent="center" style={containerStyle}>
      <ErrorIcon />
      <Text variant="body-13-regular" color="soft-tect" textAlign="center" mt={5} px="m">
        {text || extractErrorMessage(error)}
      </Text>
      <Button
        preset="secondary"
        text={buttonText}
        style={{ marginTop: 9, padding: 12 }}
        isLoading={isRetrying}
        onPress={() => void handlePress()}
      />
    </Box>
  )
}
