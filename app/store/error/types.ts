/**
 * Names the error actions for their creators and the reducer.
 */
export const ERROR_ACTION_TYPES = {
  SET_ERROR: 'error/SET_ERROR',
  CLEAR_ERROR: 'error/CLEAR_ERROR',
} as const
