import { path } from '@/api/path'
import { apiClient } from '@/services/http'
import { requestsOf } from '@/store/requests'

import { WALLET_ACTION_TYPES } from './types'

const request = requestsOf(WALLET_ACTION_TYPES)

type SendToUserRequest = { recipientId: number; amount: number | string; pin: string }

export const sendMoneyToUserDispatcher = ({ recipientId, ...payment }: SendToUserRequest) =>
  request('SEND_MONEY_TO_USER', {
    moves: 'wallet',
    send: () => apiClient.post(path`/wallets/transfer/${recipientId}/send-to-user`, payment),
    onSuccess: (_, dispatch) => {
      dispatch({ type: WALLET_ACTION_TYPES.SEND_MONEY_TO_USER_SUCCESS })
    },
    onError: 'Payment Error',
  })
