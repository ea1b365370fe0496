import { isCryptoWallet, useFundingMethods } from './methods'

/** The currencies that can be paid in. `currencyMap` has a row for each way to do so. */
export function useCurrencyOptions() {
  const { fundingMethods, ...query } = useFundingMethods()

  const currencyMap = fundingMethods
    .filter((method) => !isCryptoWallet(method))
    .map(({ currency, currencySymbol, currencyTitle, walletType }) => ({
      currency,
      currencySymbol,
      currencyTitle,
      walletType,
    }))
  const currencyOptions = currencyMap.filter(
    ({ currency }, position) =>
      currencyMap.findIndex((each) => each.currency === currency) === position,
  )

  return { ...query, currencyOptions, currencyMap }
}
