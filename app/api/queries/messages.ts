import { useMemo, useState } from 'react'
import { useStore } from 'react-redux'

import { extractErrorMessage } from '@/services/helpers'
import {
  hideNotification,
  type NotificationKind,
  showNotification,
} from '@/store/notification/actions'
import type { RootState } from '@/store/types'

/** Toasts: the one way in which queries and mutations tell the user how they went. */
export function useDisplayMessage() {
  const store = useStore<RootState>()
  // Whoever has signed out, or in, since then has nothing to do with late answers.
  const [session] = useState(() => store.getState().user.token)

  return useMemo(() => {
    const displayAs = (kind: NotificationKind) => (title: string, message: string) => {
      if (session && session !== store.getState().user.token) return
      store.dispatch(showNotification(title, message, kind))
    }
    const displayError = displayAs('error')
    return {
      displayError,
      displaySuccess: displayAs('success'),
      hideError: () => {
        if (store.getState().notification.notifType === 'error') store.dispatch(hideNotification())
      },
      /** In the server's own words, if it has any. */
      displayServerError: (error: unknown, title = 'Error') =>
        displayError(title, extractErrorMessage(error) || 'Something went wrong'),
    }
  }, [store, session])
}
