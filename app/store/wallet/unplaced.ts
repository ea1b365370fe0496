import { fetchWallet } from '@/api/older/wallet'
import { requestsOf } from '@/store/requests'
import type { AppThunk } from '@/store/types'

import {
  fetchWalletSuccess,
  toggleTotalBalanceVisibility,
  toggleWalletBalanceVisibility,
} from './actions'
import { WALLET_ACTION_TYPES } from './types'

// What no screen calls: the hooks of `api` do the same for them.

const request = requestsOf(WALLET_ACTION_TYPES)

export const getUserWalletDispatcher = (userId: number | string) =>
  request('GET_USER_WALLET', {
    send: () => fetchWallet(userId),
    onSuccess: (wallet, dispatch) => {
      dispatch(fetchWalletSuccess(wallet))
    },
  })

export const toggleWalletBalanceVisibilityDispatcher =
  (isVisible: boolean): AppThunk =>
  (dispatch) => {
    dispatch(toggleWalletBalanceVisibility(isVisible))
  }

export const toggleTotalBalanceVisibilityDispatcher =
  (isVisible: boolean): AppThunk =>
  (dispatch) => {
    dispatch(toggleTotalBalanceVisibility(isVisible))
  }
