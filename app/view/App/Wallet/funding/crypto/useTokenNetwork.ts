import { useState } from 'react'

import { isCryptoWallet, useFundingMethods } from '@/api/money/methods'
import type { FundingMethod } from '@/api/types/money'
import type { PickerItem } from '@/components/picker/Picker'

/** A coin and a network to send it on, of those that are open. */
export function useTokenNetwork() {
  const { fundingMethods, ...catalogue } = useFundingMethods()
  const [token, setToken] = useState<PickerItem>()
  const [network, setNetwork] = useState<PickerItem>()

  const methods = fundingMethods.filter((method) => method.isEnabled && isCryptoWallet(method))
  const ofToken = methods.filter(({ currency }) => currency === token?.value)

  return {
    catalogue,
    token,
    network,
    tokens: distinct(
      methods.map(({ currency, currencyTitle }) => ({ value: currency, label: currencyTitle })),
    ),
    networks: distinct(
      ofToken.map((method) => ({ value: method.network ?? '', label: method.networkName ?? '' })),
    ),
    method: ofToken.find((method) => method.network === network?.value),
    chooseToken: (chosen: PickerItem) => {
      setToken(chosen)
      // Each coin has networks of its own: one sent on another's would be lost.
      if (chosen.value !== token?.value) setNetwork(undefined)
    },
    chooseNetwork: setNetwork,
  }
}

const distinct = (items: PickerItem[]) =>
  items.filter(
    ({ value }, position) => items.findIndex((item) => item.value === value) === position,
  )

export function describeFee({ feeType, feeValue, currency }: FundingMethod) {
  if (typeof feeValue === 'number' && feeType === 'percentage') return `${feeValue}% fee`
  return `${typeof feeValue === 'number' && feeType === 'flat' ? feeValue : 0} ${currency}`
}
