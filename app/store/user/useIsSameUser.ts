import { useState } from 'react'
import { useStore } from 'react-redux'

import type { RootState } from '@/store/types'

import { selectUserId } from './selectors'

/**
 * For answers that come late: tells whether the phone still has the user whom it had when the page
 * opened. Whoever has signed in since then keeps what is theirs.
 */
export function useIsSameUser() {
  const store = useStore<RootState>()
  const [isSameUser] = useState(() => {
    const userId = String(selectUserId(store.getState()))
    return () => String(selectUserId(store.getState())) === userId
  })
  return isSameUser
}
