import { useQueries } from '@tanstack/react-query'

import { WITHDRAWAL_METHODS_QUERY_CONFIG } from '@/api/money/methods'
import { useCampaigns } from '@/api/queries/activity'
import { usePlans } from '@/api/queries/plans'
import { useUserConfig } from '@/api/queries/user'
import { RATES_QUERY_CONFIG, useWalletConfig } from '@/api/queries/wallet'
import { useToggle } from '@/services/useToggle'

/** Loads what the first screens need, and all of it anew when the user pulls them down. */
export function useSetupState() {
  const [isRefreshing, refreshing] = useToggle()
  const plans = usePlans()
  const campaigns = useCampaigns()
  const queries = useQueries({
    queries: [
      useUserConfig(),
      useWalletConfig(),
      RATES_QUERY_CONFIG,
      WITHDRAWAL_METHODS_QUERY_CONFIG,
    ],
  })

  const retryFetch = async () => {
    refreshing.on()
    // None of them rejects.
    await Promise.all([...queries, plans, campaigns].map(({ refetch }) => refetch()))
    refreshing.off()
  }

  return { queries, isRefreshing, retryFetch }
}
