export {
  useAddBankAccount,
  useBankAccounts,
  useDeleteBankAccount,
  useFundWithBankAccount,
  useGetBanks,
  useVerifyBankAccount,
  useWithDrawWithBankAccount,
} from './bank-accounts'
export { useCards, useDeleteCard, useInitializeTransactionWithCard } from './cards'
export { useNewCryptoWallet } from './crypto'
export { toServerCurrency, toUICurrency } from './currency-code'
export { calculateProcessingFee, toUIFeeValue } from './fees'
export {
  extractFundingMethods,
  getWalletLimit,
  getWalletsIsEnabled,
  isBankAccountWallet,
  isCryptoWallet,
  isMomoWallet,
  useFundingMethods,
  useWithdrawalMethods,
  WITHDRAWAL_METHODS_QUERY_CONFIG,
} from './methods'
export {
  useDeleteMomoWallet,
  useFundWithMomo,
  useMomoWallets,
  useSaveMomoWallet,
  useWithdrawWithMomo,
} from './mobile-money'
export {
  extractEarningsSummary,
  extractRates,
  useAllRates,
  useGetEarningsSummary,
  useGetWallets,
  useRates,
} from './rates'
export {
  useCancelTransaction,
  useConfirmTransaction,
  useConfirmVolumeTransaction,
} from './requests'
export { supportedCountries, supportedCurrencies } from './supported'
export {
  getRequestVirtualAccountPayload,
  useCreateVirtualAccountMutation,
  useRequestMultiCurrencyVirtualAccount,
  useVirtualAccount,
  useVirtualAccountRequest,
} from './virtual-accounts'
export {
  useAutoFund,
  useGetVirtualCardFees,
  useInitiateVirtualCardTransaction,
  useManageCard,
  useRequestVirtualCard,
  useVirtualCard,
  useVirtualCardRequest,
  useVirtualCardTransactions,
} from './virtual-card/hooks'
export { requestStatuses, transformVirtualCardState } from './virtual-card/records'

export type { Bank } from './bank-accounts'
export type { CryptoDepositWallet } from './crypto'
export type { WithdrawalMethod } from './methods'
export type { MomoWallet } from './mobile-money'
export type { CurrencyRate, EarningsSummary } from './rates'
export type { VirtualBankAccount } from './virtual-accounts/hooks'
export type { CardFeeConfig, VirtualCardInfo } from './virtual-card/records'
