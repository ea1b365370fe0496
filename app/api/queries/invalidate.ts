import { useMemo } from 'react'

import { reload } from '@/api/cache/reload'
import type { UserProfile } from '@/api/types/people'
import { useAppDispatch } from '@/store/hooks'
import { updateUser } from '@/store/user/actions'

import { QUERY_KEYS } from './keys'

const invalidatePlans = () =>
  Promise.all([reload(QUERY_KEYS.plans)(), reload(QUERY_KEYS.infinitePlans)()])
const invalidateWallet = reload(QUERY_KEYS.wallet)
const invalidateWalletStats = reload(QUERY_KEYS.walletStats)
const invalidateNotifications = reload(QUERY_KEYS.notifications)
const invalidateJoinedChallenges = reload(QUERY_KEYS.joinedChallenges)
const invalidateTransactions = reload(QUERY_KEYS.transactions)

type Records = { planId?: number; transactionId?: number | string }

/** After a change: reloads the records that it touches, as far as a screen shows them. */
export function useInvalidateCache({ planId, transactionId }: Records = {}) {
  const dispatch = useAppDispatch()

  return useMemo(() => {
    const invalidatePlanCache = () => planId && reload(QUERY_KEYS.planDetails, planId)()

    return {
      invalidatePlanCache,
      invalidatePlans,
      invalidateWallet,
      invalidateWalletStats,
      invalidateNotifications,
      invalidateJoinedChallenges,
      invalidateTransactions,
      invalidateAccountNumbers: reload(QUERY_KEYS.accountNumbers),
      invalidateUserBankAccounts: reload(QUERY_KEYS.bankAccounts),
      invalidatePlanRelatedCache: () =>
        Promise.all([
          invalidatePlans(),
          invalidatePlanCache(),
          invalidateWallet(),
          invalidateWalletStats(),
          invalidateNotifications(),
          invalidateJoinedChallenges(),
          // Paying into a plan or out of it is a transaction.
          invalidateTransactions(),
        ]),
      invalidateTransactionRelatedCache: () =>
        Promise.all([
          invalidateWallet(),
          invalidateWalletStats(),
          invalidateTransactions(),
          transactionId && reload(QUERY_KEYS.transactionDetails, String(transactionId))(),
        ]),
      invalidateUserCache: (user?: Partial<UserProfile>) => {
        if (user) dispatch(updateUser(user))
        return reload(QUERY_KEYS.user)()
      },
    }
  }, [dispatch, planId, transactionId])
}
