import type { Amount, WalletInfo } from '@/api/types/money'
import { AppConstants } from '@/services/config'
import type { RequestStatus } from '@/services/helpers/requests'
import { progressOf, replace, sliceReducer } from '@/store/slice-reducer'

import { WALLET_ACTION_TYPES } from './types'

type WalletState = {
  /** Empty until it is loaded. */
  wallet: Partial<WalletInfo>
  requestStatus: RequestStatus
  isWalletBalanceVisible: boolean
  isTotalBalanceVisible: boolean
  cryptoAddress: string
  nubanAccounts: unknown[]
}

export const initialState: WalletState = {
  wallet: {},
  requestStatus: 'idle',
  isWalletBalanceVisible: true,
  isTotalBalanceVisible: true,
  cryptoAddress: '',
  nubanAccounts: [],
}

export const walletReducer = sliceReducer<WalletState>(
  initialState,
  {
    [WALLET_ACTION_TYPES.GET_USER_WALLET_SUCCESS]: replace('wallet'),
    [WALLET_ACTION_TYPES.GET_USER_CRYPTO_ADDRESS_SUCCESS]: replace('cryptoAddress'),
    [WALLET_ACTION_TYPES.GET_NUBAN_ACCOUNTS_SUCCESS]: (
      _,
      { accounts }: { accounts: unknown[] },
    ) => ({ nubanAccounts: accounts }),
    [WALLET_ACTION_TYPES.WITHDRAW_TO_WALLET_FROM_PLAN_SUCCESS]: (
      { wallet },
      { amount, hasMatured }: { amount: Amount; hasMatured: boolean },
    ) => {
      const charge = hasMatured ? 0 : Number(amount) * (AppConstants.EARLY_WITHDRAWAL_CHARGE / 100)
      const balance = Number(wallet.balanceUsd ?? 0) + (Number(amount) - charge)
      return { wallet: { ...wallet, balanceUsd: balance.toFixed(2) } }
    },
    [WALLET_ACTION_TYPES.TOGGLE_WALLET_BALANCE_VISIBILITY]: (_, { isVisible }: Visibility) => ({
      isWalletBalanceVisible: isVisible,
    }),
    [WALLET_ACTION_TYPES.TOGGLE_TOTAL_BALANCE_VISIBILITY]: (_, { isVisible }: Visibility) => ({
      isTotalBalanceVisible: isVisible,
    }),
  },
  progressOf(WALLET_ACTION_TYPES),
)

type Visibility = { isVisible: boolean }
