import { isMomoWallet, useWithdrawalMethods } from '@/api/money/methods'
import { useMomoWallets } from '@/api/money/mobile-money'

/** The saved numbers to which a currency can be paid out. */
export function useSelectNumberMomo(currency: string) {
  const { withdrawalMethods } = useWithdrawalMethods()
  const { data: wallets, ...query } = useMomoWallets()

  const networks = withdrawalMethods
    .filter((method) => isMomoWallet(method) && method.currency === currency)
    .map(({ network }) => network)

  return { ...query, data: wallets.filter(({ network }) => networks.includes(network)) }
}
