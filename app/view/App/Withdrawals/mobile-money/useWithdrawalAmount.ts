import { useNavigation } from '@react-navigation/native'

import type { WalletStackParams } from '@/navigation/params'
import { paths } from '@/navigation/paths'

type Receiver = Omit<WalletStackParams['ConfirmAmountMomo'], 'amount' | 'localAmount'>

/** Asks how much to pay out to a mobile-money number, then what that costs. */
export function useWithdrawalAmount() {
  const navigation = useNavigation()

  return (to: Receiver, maxAmount?: number) =>
    navigation.navigate(
      ...paths.wallet({
        screen: 'TransferPage',
        params: {
          headerText: 'Mobile money',
          withdrawalMethod: 'Mobile money',
          currency: to.currency,
          currencySymbol: to.currencySymbol,
          maxAmount,
          beneficiary: to.number,
          walletType: 'mobile_money',
          onNext: (amount, localAmount) =>
            navigation.navigate(
              ...paths.wallet({
                screen: 'ConfirmAmountMomo',
                params: { ...to, amount, localAmount },
              }),
            ),
        },
      }),
    )
}
