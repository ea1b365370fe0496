import { useEffect, useEffectEvent } from 'react'

import { usePendingWithdrawals } from '@/api/queries/activity'
import { useWalletQuery, useWalletStats } from '@/api/queries/wallet'
import { formatAmount } from '@/components/money-format/money'

/**
 * Nobody may delete an account that holds money, or before that is certain. What other screens have
 * loaded does not count: money may have come since.
 */
export function useDeleteAccount() {
  const { stats, ...total } = useWalletStats()
  const { hasPendingWithdrawal, ...withdrawals } = usePendingWithdrawals()
  const { wallet, ...walletQuery } = useWalletQuery()
  const { interest, isInterestUnknown = false } = wallet
  const queries = [
    total,
    withdrawals,
    { ...walletQuery, isError: walletQuery.isError || isInterestUnknown },
  ].map((query) => ({
    ...query,
    isPending: !query.isFetchedAfterMount,
    isLoadingError: query.isError,
  }))
  const isKnown = queries.every(({ isPending, isSuccess }) => isSuccess && !isPending)
  const reason = isKnown
    ? findReason(Number(stats.totalBalance), hasPendingWithdrawal, interest)
    : ''

  const askAnew = useEffectEvent(() => queries.forEach(({ refetch }) => void refetch()))
  useEffect(() => askAnew(), [])

  return {
    queries,
    /** Why the account cannot be deleted. */
    reason,
    canDelete: isKnown && !reason && !isInterestUnknown,
  }
}

function findReason(balance: number, hasPendingWithdrawal: boolean, interest: number) {
  if (balance > 0) {
    return `You cannot delete your account as you still have a total balance of $${formatAmount(balance)}. Withdraw these funds to make this function available. `
  }
  if (hasPendingWithdrawal) return 'You have a pending withdrawal.'
  return interest > 0
    ? `You cannot delete your account as you have pending wallet interest of $${formatAmount(interest)} . Please wait for these funds to be paid out on the first day of next month or disable interest to make this option available.`
    : ''
}
