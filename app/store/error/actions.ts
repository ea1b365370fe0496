import type { AppThunk } from '@/store/types'

import { ERROR_ACTION_TYPES } from './types'

/** Hands a failure to the error watcher, which shows it under the title. */
export const setError = (title: string, error: unknown) => ({
  type: ERROR_ACTION_TYPES.SET_ERROR,
  title,
  error,
})

export const clearErrorDispatcher = (): AppThunk => (dispatch) => {
  dispatch({ type: ERROR_ACTION_TYPES.CLEAR_ERROR })
}
