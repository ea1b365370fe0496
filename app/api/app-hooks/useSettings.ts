import {
  setInactiveTimestamp,
  toggleWalletBalanceDisplay,
  useBalanceVisibility,
  useInactiveTimestamp,
} from '@/services/settings-store'

export const useSettings = () => ({
  isWalletBalanceVisible: useBalanceVisibility(),
  toggleWalletBalanceDisplay,
  inactiveTimestamp: useInactiveTimestamp(),
  setInactiveTimestamp,
})
