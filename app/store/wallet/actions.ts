import type { WalletInfo } from '@/api/types/money'

import { WALLET_ACTION_TYPES } from './types'

export const fetchWalletSuccess = (wallet: WalletInfo) => ({
  type: WALLET_ACTION_TYPES.GET_USER_WALLET_SUCCESS,
  wallet,
})

export const toggleWalletBalanceVisibility = (isVisible: boolean) => ({
  type: WALLET_ACTION_TYPES.TOGGLE_WALLET_BALANCE_VISIBILITY,
  isVisible,
})

export const toggleTotalBalanceVisibility = (isVisible: boolean) => ({
  type: WALLET_ACTION_TYPES.TOGGLE_TOTAL_BALANCE_VISIBILITY,
  isVisible,
})
