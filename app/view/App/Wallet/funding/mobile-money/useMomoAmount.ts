import { useNavigation } from '@react-navigation/native'

import type { WalletStackParams } from '@/navigation/params'
import { paths } from '@/navigation/paths'

/** Asks how much to take from a mobile-money number, then what that costs. */
export function useMomoAmount() {
  const navigation = useNavigation()

  return (from: WalletStackParams['ConfirmNumberMOMO']) =>
    navigation.navigate(
      ...paths.wallet({
        screen: 'TransferScreen',
        params: {
          headerText: 'Mobile money',
          fundingMethod: 'Mobile money',
          currency: from.currency,
          currencySymbol: from.currencySymbol,
          beneficiary: from.number,
          walletType: 'mobile_money',
          onNext: (amount, localAmount) =>
            navigation.navigate(
              ...paths.wallet({
                screen: 'ConfirmAmountMOMO',
                params: { ...from, amount, localAmount },
              }),
            ),
        },
      }),
    )
}
