import { fetchProcessingFees } from '@/api/older/transactions'
import { path } from '@/api/path'
import { apiClient } from '@/services/http'
import { requestsOf } from '@/store/requests'

import { deleteBankSuccessAction, setProcessingFeesAction } from './actions'
import { TRANSACTION_ACTION_TYPES } from './types'

const request = requestsOf(TRANSACTION_ACTION_TYPES)

/** Takes dollars, as text. */
export const fetchProcessingFeeDispatcher = (amount: string) =>
  request('FETCH_PROCESSING_FEE', {
    send: () => fetchProcessingFees(amount),
    onSuccess: (fees, dispatch) => {
      dispatch(setProcessingFeesAction(fees))
    },
    onError: 'Processing Fee Error',
  })

export const deleteBankDispatcher = (bankId: number | string) =>
  request('DELETE_BANK', {
    send: () => apiClient.delete(path`/bank-accounts/bank-account/${bankId}`),
    onSuccess: (_, dispatch) => {
      dispatch(deleteBankSuccessAction(bankId))
    },
    onError: 'Delete Bank Error',
  })
