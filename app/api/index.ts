export { useCryptoTokens } from './account-hooks/useCryptoTokens'
export { useSetupState } from './account-hooks/useSetupState'
export { useVerification } from './account-hooks/useVerification'
export { useWallet } from './account-hooks/useWallet'
export { useArticleEvents } from './app-hooks/useArticleEvents'
export { useBlacklistCountry } from './app-hooks/useBlacklistCountry'
export { useDominantColor } from './app-hooks/useDominantColor'
export { HASH, useHiddenAmount } from './app-hooks/useHiddenAmount'
export { useSettings } from './app-hooks/useSettings'
export { useToggle } from '@/services/useToggle'
export { useVerifyPlanName } from './app-hooks/useVerifyPlanName'
export { useScroller } from './cache/older-pages'
export { usePermission } from './permissions/usePermission'
export {
  getHighLightedFeed,
  useBanks,
  useFeedQuery,
  useFeedsQuery,
  useHighlightedFeedQuery,
  useNotifications,
  usePendingWithdrawals,
  useTransaction,
  useTransactions,
} from './queries/activity'
export { useInvalidateCache } from './queries/invalidate'
export { useDisplayMessage } from './queries/messages'
export { useAssetClasses, usePlan, usePlanPortfolio } from './queries/plans'
export {
  USE_USER_CONFIG,
  usePopulateUser,
  useUser,
  useValidateUsername,
  useValidateUsernameMutation,
} from './queries/user'
export {
  RATES_QUERY_CONFIG,
  useCurrency,
  useRates,
  useWalletQuery,
  useWalletStats,
  useWithdrawalMethod,
  WALLET_QUERY_CONFIG,
  WALLET_QUERY_KEYS,
} from './queries/wallet'
export {
  useCreateUsername,
  useDeleteUserMutation,
  useInitiateTransactionRequestMutation,
  useSearchUser,
  useSearchUserMutation,
} from './user-mutations'
