import type { ReactNode } from 'react'

import { useWalletQuery } from '@/api/queries/wallet'
import { DirectionStrip } from '@/components/transfer-summary/DirectionStrip'
import { formatPlanValue } from '@/services/format-amount'

type Props = { direction: 'to' | 'from'; counterpart?: ReactNode }

/** The wallet, and where its money comes from or goes to. */
export function WalletDirection({ direction, counterpart }: Props) {
  const { wallet, requestStatus } = useWalletQuery()

  const ownEnd = {
    title: 'Kova Wallet',
    description: requestStatus === 'success' ? formatPlanValue(wallet.balanceUsd) : undefined,
  }
  const otherEnd = typeof counterpart === 'string' ? { title: counterpart } : counterpart
  return direction === 'from' ? (
    <DirectionStrip left={ownEnd} right={otherEnd} />
  ) : (
    <DirectionStrip left={otherEnd} right={ownEnd} />
  )
}
