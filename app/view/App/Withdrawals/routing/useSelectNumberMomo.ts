import { useWithdrawalMethods } from '@/api/money/methods'
import { useMomoWallets } from '@/api/money/mobile-money'
import { networksOf } from '@/components/mobile-money/networks'

/** The saved numbers to which a currency can be paid out. */
export function useSelectNumberMomo(currency: string) {
  const { withdrawalMethods } = useWithdrawalMethods()
  const { data: wallets, ...query } = useMomoWallets()
  const networks = networksOf(withdrawalMethods, currency).map(({ network }) => network)

  return { ...query, data: wallets.filter(({ network }) => networks.includes(network)) }
}
