import { useEffect, useEffectEvent } from 'react'

import type * as native from './browserBack'

export const HAS_BROWSER_BACK: boolean = true

/**
 * The browser's back button acts as a phone's does: it closes a sheet, or goes back one page unless
 * that page must stay. `goBack` gives false where nothing is left to go back to.
 */
export const useBrowserBack: typeof native.useBrowserBack = (goBack) => {
  const handleBack = useEffectEvent(() => {
    if (document.querySelector('[aria-modal="true"]')) {
      // React Native's dialogs wait for the key to come up.
      document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }))
    } else if (!goBack()) {
      history.back()
      return
    }
    addEntry()
  })

  useEffect(() => {
    // Unit tests have no page.
    if (typeof document === 'undefined') return
    const listener = () => handleBack()
    addEntry()
    window.addEventListener('popstate', listener)
    return () => window.removeEventListener('popstate', listener)
  }, [])
}

/** One to fall back from, whatever the user has opened: the pages themselves leave no trace. */
const addEntry = () => history.pushState(null, '', '/')
