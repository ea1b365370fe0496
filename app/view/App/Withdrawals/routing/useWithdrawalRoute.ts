import { useNavigation } from '@react-navigation/native'

import type { WithdrawalMethod } from '@/api/money/methods'
import { useDisplayMessage } from '@/api/queries/messages'
import { paths } from '@/navigation/paths'

/** Where a withdrawal goes on, by its method. */
export function useWithdrawalRoute(currency: string, currencySymbol: string) {
  const navigation = useNavigation()
  const { displayError } = useDisplayMessage()
  const params = { currency, currencySymbol }

  const getWithdrawalRoute = ({ isEnabled, walletType }: WithdrawalMethod) => {
    if (!isEnabled) displayError('Error', 'This feature is currently unavailable.')
    else if (walletType === 'bank_account') {
      navigation.navigate(...paths.wallet({ screen: 'SelectBankAccount', params }))
    } else if (walletType === 'mobile_money') {
      navigation.navigate(...paths.wallet({ screen: 'SelectNumberMomo', params }))
    }
  }

  return { getWithdrawalRoute }
}
