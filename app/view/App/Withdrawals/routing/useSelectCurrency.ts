import { useNavigation } from '@react-navigation/native'

import { useBlacklistCountry } from '@/api/app-hooks/useBlacklistCountry'
import { mergeCoins } from '@/api/money/merge-coins'
import { useWithdrawalMethods } from '@/api/money/methods'
import { useRateSheet } from '@/components/transfer-summary/useRateSheet'
import { paths } from '@/navigation/paths'

/** The currencies that can be paid out, each with the sheet that tells its rates. */
export function useSelectCurrency() {
  const navigation = useNavigation()
  const isBlocked = useBlacklistCountry()
  const { withdrawalMethodsByCurrencyMap, ...catalogue } = useWithdrawalMethods()
  const { currencies, crypto } = mergeCoins(withdrawalMethodsByCurrencyMap)
  const rateSheet = useRateSheet((params) =>
    navigation.navigate(...paths.wallet({ screen: 'SelectWithdrawalWalletType', params })),
  )

  return {
    data: [
      ...currencies,
      ...crypto.map((row) => ({
        ...row,
        currencyName: 'Crypto',
        isEnabled: row.isEnabled && !isBlocked,
      })),
    ],
    queries: [catalogue, rateSheet.query],
    rateSheet,
  }
}
