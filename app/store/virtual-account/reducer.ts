import type { AccountAnswers } from '@/api/types/identity'
import { sliceReducer } from '@/store/slice-reducer'

import { VIRTUAL_ACCOUNT_ACTION_TYPES } from './types'

/** The answers of the account request, kept until it is sent. */
export type VirtualAccountRequestForm = AccountAnswers & {
  /** Whose answers they are; missing until some are saved. */
  ownerId?: number | string
}

type VirtualAccountState = { requestDetails: VirtualAccountRequestForm }

export const initialState: VirtualAccountState = {
  requestDetails: {
    documentNumber: '',
    issuanceCountry: '',
    issuanceDate: '',
    expiryDate: '',
    userCountry: '',
    state: '',
    city: '',
    street: '',
    houseNumber: '',
    zipCode: '',
    birthDate: '',
    incomeBand: '',
    occupation: '',
    nationality: '',
    sourceOfIncome: '',
    employmentStatus: '',
    accountDesignation: '',
  },
}

export const virtualAccountReducer = sliceReducer(initialState, {
  [VIRTUAL_ACCOUNT_ACTION_TYPES.SAVE_REQUEST_DETAILS]: (
    _,
    { payload }: { payload: VirtualAccountState },
  ) => ({ requestDetails: payload.requestDetails }),
})
