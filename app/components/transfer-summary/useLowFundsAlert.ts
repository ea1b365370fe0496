import { useNavigation } from '@react-navigation/native'

import { paths } from '@/navigation/paths'
import { alert } from '@/platform/alert'

/** For an amount above the balance: the alert leads to more money. */
export function useLowFundsAlert() {
  const navigation = useNavigation()

  return () =>
    alert(
      'Insufficient Funds',
      'You do not have sufficient funds for this transfer',
      [
        {
          text: 'Fund Wallet',
          onPress: () => navigation.navigate(...paths.wallet({ screen: 'AddMoney' })),
        },
        { text: 'Cancel', style: 'destructive' },
      ],
      { cancelable: true },
    )
}
