import { useIsFocused } from '@react-navigation/native'
import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

function listen(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange)
  return () => subscription.remove()
}

const isAppActive = () => AppState.currentState === 'active'

/** False as soon as the screen or the app is left, before the system takes its picture of the app. */
export function useIsInFront() {
  const isActive = useSyncExternalStore(listen, isAppActive)
  return useIsFocused() && isActive
}
