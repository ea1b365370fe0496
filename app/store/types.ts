import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'

import type { rootReducer } from './root-reducer'

export type RootState = ReturnType<typeof rootReducer>

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>

/** What a thunk with a request resolves to; it never rejects. */
export type ThunkResult<Answer = unknown> =
  | ({ requestStatus: 'success' } & Answer)
  | { requestStatus: 'failed' }

/** `AppThunk<ThunkResult>` makes a request, a plain `AppThunk` is done at once. */
export type AppThunk<Result = void> = (
  dispatch: AppDispatch,
  getState: () => RootState,
) => [Result] extends [void] ? void : Promise<Result>
