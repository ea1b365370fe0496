import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

import { useBlacklistCountry } from '@/api/app-hooks/useBlacklistCountry'
import { useToggle } from '@/api/app-hooks/useToggle'
import { useWithdrawalMethods, type WithdrawalMethod } from '@/api/money/methods'
import { type CurrencyRate, useAllRates } from '@/api/money/rates'
import { paths } from '@/navigation/paths'

import { mergeCoins } from './merge-coins'

type SelectedRates = Partial<CurrencyRate> & { symbol: string; currencySymbol: string }

/** The currencies that can be paid out, and the sheet with the rates of the one that was tapped. */
export function useSelectCurrency() {
  const navigation = useNavigation()
  const isBlocked = useBlacklistCountry()
  const { withdrawalMethodsByCurrencyMap, ...catalogue } = useWithdrawalMethods()
  const { rates, requestStatus: rateStatus, refetch: refetchRate } = useAllRates()
  const [selectedRates, setSelectedRates] = useState<SelectedRates>()
  const [isModalOpen, { on: openModal, off: closeModal }] = useToggle()

  const { currencies, crypto } = mergeCoins(withdrawalMethodsByCurrencyMap)

  return {
    ...catalogue,
    data: [
      ...currencies,
      ...crypto.map((row) => ({
        ...row,
        currencyName: 'Crypto',
        isEnabled: row.isEnabled && !isBlocked,
      })),
    ],
    rateStatus,
    refetchRate,
    selectedRates,
    isModalOpen,
    closeModal,
    handleModal: ({ currency, currencySymbol }: WithdrawalMethod) => {
      const rate = rates.find(({ symbol }) => symbol === currency)
      // The way on needs the currency even where the server has no rate for it.
      setSelectedRates({ ...rate, symbol: currency, currencySymbol })
      openModal()
    },
    handleNextScreen: () => {
      closeModal()
      if (!selectedRates) return
      const { symbol: currency, currencySymbol } = selectedRates
      navigation.navigate(
        ...paths.wallet({
          screen: 'SelectWithdrawalWalletType',
          params: { currency, currencySymbol },
        }),
      )
    },
  }
}
