import { sliceReducer } from '@/store/slice-reducer'

import { ERROR_ACTION_TYPES } from './types'

/** A failure as it was caught. The server's words stand in `response.data`, in one of two places. */
type CaughtError = {
  message?: unknown
  response?: { data?: { message?: unknown; errors?: { message?: unknown } } }
}

type ErrorState = { error: CaughtError; title: string }

export const initialState: ErrorState = {
  error: { response: { data: { message: '', errors: { message: '' } } } },
  title: '',
}

export const errorReducer = sliceReducer(initialState, {
  [ERROR_ACTION_TYPES.SET_ERROR]: (_, { error, title }: ErrorState) => ({ error, title }),
  [ERROR_ACTION_TYPES.CLEAR_ERROR]: () => initialState,
})
