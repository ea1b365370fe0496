import {
  getWalletsIsEnabled,
  useWithdrawalMethods,
  type WithdrawalMethod,
} from '@/api/money/methods'
import { AppConstants } from '@/services/config'

const OPTIONS = [
  {
    type: 'bank_account',
    name: 'Withdraw to Bank Account',
    description: `This costs ₦${AppConstants.BANK_WITHDRAWAL_FEE}.`,
    iconName: 'bank',
  },
  {
    type: 'mobile_money',
    name: 'Withdraw to Mobile Money account',
    description: 'Withdraw into your mobile money wallet',
    iconName: 'bank',
  },
] as const

const NO_METHODS: WithdrawalMethod[] = []

/** The ways in which a currency can be paid out, with the first method of each. */
export function useSelectWalletType(currencySymbol: string) {
  const { withdrawalMethodsByCurrency, ...catalogue } = useWithdrawalMethods()
  const methods = withdrawalMethodsByCurrency[currencySymbol] ?? NO_METHODS
  const ofType = (type: string) => methods.filter(({ walletType }) => walletType === type)

  return {
    ...catalogue,
    data: methods.filter((method) => ofType(method.walletType)[0] === method),
    withdrawalOptions: OPTIONS.filter(({ type }) => ofType(type).length > 0).map((option) => ({
      ...option,
      isEnabled: getWalletsIsEnabled(ofType(option.type)),
    })),
  }
}
