import type { ComponentProps } from 'react'

import { Button } from '@/components/buttons/Button'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Box } from '@/components/primitives'
import { Pair } from '@/components/transfer-summary/Pair'

type Props = ComponentProps<typeof DynamicModal> & {
  preset: 'funding' | 'withdrawal'
  duration?: string
  limit: string
  onNext: () => void
}

/** What a way of paying in or out takes, before it is used. */
export const TransactionModal = ({ preset, duration, limit, onNext, ...modalProps }: Props) => (
  <DynamicModal type="content" {...modalProps}>
    <Box
      px="m"
      mb="l"
      borderWidth={1}
      borderColor="offWhite0003"
      borderRadius="l"
      overflow="hidden"
    >
      {/* Puts the last line of the summary out of sight: the frame ends it. */}
      <Box mb={-1}>
        <Pair label="Duration" value={duration} />
        <Pair label={preset === 'funding' ? 'Funding limit' : 'Withdrawal limit'} value={limit} />
      </Box>
    </Box>
    <Button text="Continue" onPress={onNext} />
  </DynamicModal>
)
