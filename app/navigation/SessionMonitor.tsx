import { useEffect } from 'react'
import { AppState } from 'react-native'

import { setItemToStorage } from '@/services/storage'

/** Notes whether the app was started while it stood in the background. */
export function SessionMonitor() {
  useEffect(() => {
    if (AppState.currentState === 'background' || AppState.currentState === 'inactive') {
      void setItemToStorage('autoBiometricsPrompt', 'enabled')
    }
  }, [])

  return null
}
