import { useState } from 'react'

import { useWalletQuery } from '@/api/queries/wallet'
import { AmountInput } from '@/components/amount-input/AmountInput'
import { Button } from '@/components/buttons/Button'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Loaded } from '@/components/page/Loaded'
import { Page } from '@/components/page/Page'
import { Box, Text } from '@/components/primitives'
import { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import type { TransferEnd } from '@/components/transfer-summary/DirectionStrip'
import { TransferDirection } from '@/components/transfer-summary/TransferDirection'
import { formatPlanValue } from '@/services/format-amount'

type Props = {
  title: string
  recipient: TransferEnd
  buttonText: string
  /** Tells whether the amount may go to its confirmation, and the user why not. */
  isAllowed?: (amount: number, balance: number) => boolean
  /** What the user confirms: the amount stands before the second text, the third is the recipient. */
  question: [before: string, after: string, recipient: string]
  confirmText: string
  onConfirm: (amount: number, balance: number) => void
}

/** Dollars from the wallet to another person. */
export function SendAmountPage({
  title,
  recipient,
  buttonText,
  isAllowed = () => true,
  question,
  confirmText,
  onConfirm,
}: Props) {
  const { wallet, ...query } = useWalletQuery()
  const [amount, setAmount] = useState(0)
  const confirmation = useSheetExit()
  const balance = Number(wallet.balanceUsd)

  return (
    <Page
      title={title}
      footer={
        <Button
          text={buttonText}
          disabled={!(amount > 0 && balance >= 0)}
          onPress={() => isAllowed(amount, balance) && confirmation.open()}
        />
      }
    >
      <Loaded queries={[query]} failure="Failed to load your wallet">
        <TransferDirection
          source={{ title: 'Kova Wallet', description: formatPlanValue(balance) }}
          destination={recipient}
        />
        <Box mt="xl">
          <AmountInput
            useOnlyUSD
            // In whole cents, so that what is confirmed is what is sent.
            onChange={({ dollarAmount }) => setAmount(Number(dollarAmount.toFixed(2)))}
          />
        </Box>
      </Loaded>
      <DynamicModal type="content" headerText="Confirm" {...confirmation.props}>
        <Text variant="body-17-regular" textAlign="center">
          {question[0]}
          <Text fontWeight="600">{formatPlanValue(amount)}</Text>
          {question[1]}
          <Text fontWeight="600">{question[2]}</Text>
        </Text>
        <Box mt="l">
          <Button
            text={confirmText}
            onPress={() => confirmation.exit(() => onConfirm(amount, balance))}
          />
        </Box>
      </DynamicModal>
    </Page>
  )
}
