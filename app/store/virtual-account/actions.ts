import type { VirtualAccountRequestForm } from './reducer'
import { VIRTUAL_ACCOUNT_ACTION_TYPES } from './types'

export const saveRequestDetails = (requestDetails: VirtualAccountRequestForm) => ({
  type: VIRTUAL_ACCOUNT_ACTION_TYPES.SAVE_REQUEST_DETAILS,
  payload: { requestDetails },
})
