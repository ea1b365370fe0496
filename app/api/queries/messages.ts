import { useMemo } from 'react'

import { extractErrorMessage } from '@/services/helpers'
import { useAppDispatch } from '@/store/hooks'
import { showNotification } from '@/store/notification/actions'

/** Toasts: the one way in which queries and mutations tell the user how they went. */
export function useDisplayMessage() {
  const dispatch = useAppDispatch()

  return useMemo(() => {
    const displayError = (title: string, message: string) => {
      dispatch(showNotification(title, message, 'error'))
    }
    return {
      displayError,
      displaySuccess: (title: string, message: string) => {
        dispatch(showNotification(title, message, 'success'))
      },
      /** In the server's own words, if it has any. */
      displayServerError: (error: unknown, title = 'Error') =>
        displayError(title, extractErrorMessage(error) || 'Something went wrong'),
    }
  }, [dispatch])
}
