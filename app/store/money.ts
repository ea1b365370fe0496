import type { UnknownAction } from '@reduxjs/toolkit'

import { MONEY_RECORDS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'
import { fetchPlanMixes } from '@/api/older/plans'
import { fetchWallet } from '@/api/older/wallet'
import { calculatePortfolioDistribution } from '@/api/projection/plans'

import { fetchUserPortfolioSuccessAction } from './portfolio/actions'
import type { AppDispatch, AppThunk, RootState } from './types'
import { fetchWalletSuccess } from './wallet/actions'

/**
 * For after every call that moves money, also one that was refused or whose answer got lost: the
 * money may have moved all the same. It ends once all screens are up to date, and never rejects.
 */
export const reloadMoney =
  (touched: keyof typeof MONEY_RECORDS): AppThunk<void[]> =>
  (dispatch, getState) =>
    Promise.all([
      ...MONEY_RECORDS[touched].map((key) => reload(key)()),
      reloadHeldCopies(dispatch, getState),
    ])

/** What the client store holds of it, as far as a screen has asked for it. Home hands over the rest. */
async function reloadHeldCopies(dispatch: AppDispatch, getState: () => RootState) {
  const { user, wallet, portfolio } = getState()

  const replace = async (isHeld: boolean, load: () => Promise<UnknownAction>) => {
    if (!isHeld) return
    const loaded = await load()
    // Not into the store of whoever has signed in meanwhile.
    if (getState().user.token === user.token) dispatch(loaded)
  }

  await Promise.allSettled([
    replace(wallet.wallet.id !== undefined, async () =>
      fetchWalletSuccess(await fetchWallet(Number(user.userId))),
    ),
    replace(portfolio.assetDistribution.assetDistribution.length > 0, async () =>
      fetchUserPortfolioSuccessAction(calculatePortfolioDistribution(await fetchPlanMixes())),
    ),
  ])
}
