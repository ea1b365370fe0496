import type { ComponentProps } from 'react'

import { Button } from '@/components/buttons/Button'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Box, Text } from '@/components/primitives'

type Props = ComponentProps<typeof DynamicModal> & {
  /** Whether somebody was to look at the document. */
  isManual: boolean
  onRetry: () => void
  onSendManually: () => void
}

export const FailureSheet = ({ isManual, onRetry, onSendManually, ...sheetProps }: Props) => (
  <DynamicModal type="content" hideHeader {...sheetProps}>
    <Text role="heading" variant="header-h2-20-medium" textAlign="center">
      Something went wrong
    </Text>
    <Text color="soft-tect" textAlign="center" mt="s" mb="l">
      {isManual
        ? "We couldn't manually verify your ID"
        : 'We couldn’t automatically verify the ID document uploaded. Would you like to send them manually?'}
    </Text>
    <Box gap={12}>
      {!isManual && <Button text="Yes, send ID manually" onPress={onSendManually} />}
      <Button
        preset="secondary"
        text={isManual ? 'Retry uploading' : 'No, retry uploading'}
        onPress={onRetry}
      />
    </Box>
  </DynamicModal>
)
