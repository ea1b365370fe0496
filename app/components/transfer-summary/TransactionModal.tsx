import type { ComponentProps } from 'react'

import { Button } from '@/components/buttons/Button'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { formatCurrency } from '@/components/money-format/money'
import { Pair } from '@/components/pair/Pair'
import { Box } from '@/components/primitives'

type Props = ComponentProps<typeof DynamicModal> & {
  preset: 'funding' | 'withdrawal'
  currency: string
  method: { timeline: string; limit?: number }
  onNext: () => void
}

/** What a way of paying in or out takes, before it is used. */
export const TransactionModal = ({ preset, currency, method, onNext, ...modalProps }: Props) => (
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
        <Pair label="Duration" value={method.timeline} />
        <Pair
          label={preset === 'funding' ? 'Funding limit' : 'Withdrawal limit'}
          value={
            method.limit ? `${formatCurrency(currency, method.limit)}/ transaction` : 'No limit'
          }
        />
      </Box>
    </Box>
    <Button text="Continue" onPress={onNext} />
  </DynamicModal>
)
