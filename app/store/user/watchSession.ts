import type { AppDispatch, RootState } from '@/store/types'

/** Gives a function that tells whether the session has ended: what it began must not go on in the next. */
export const watchSession = () => (_: AppDispatch, getState: () => RootState) => {
  const { token } = getState().user
  return () => !token || getState().user.token !== token
}
