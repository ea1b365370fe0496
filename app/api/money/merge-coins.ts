import type { FundingMethod } from '@/api/types/money'

import { getWalletsIsEnabled, isCryptoWallet } from './methods'

type Row = Pick<FundingMethod, 'walletType' | 'currency' | 'currencySymbol' | 'isEnabled'>

/** Makes one row of all coins, which is open only when every one of them is. */
export function mergeCoins<Each extends Row>(rows: Each[]) {
  const coins = rows.filter(isCryptoWallet)
  return {
    currencies: rows.filter((row) => !isCryptoWallet(row)),
    crypto: coins.slice(0, 1).map((first) => ({
      ...first,
      currencySymbol: coins.map(({ currency }) => currency).join(', '),
      isEnabled: getWalletsIsEnabled(coins),
    })),
  }
}
