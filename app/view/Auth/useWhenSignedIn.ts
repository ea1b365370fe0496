import {
  NavigationContainerRefContext,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native'
import { use } from 'react'

/**
 * Gives a function that waits for the signed-in screens to take the place of the signed-out ones.
 * What is sent to them earlier gets lost. It outlasts the screen that calls it.
 */
export function useWhenSignedIn() {
  const container = use(NavigationContainerRefContext)

  return (next: (app: NavigationContainerRef<ParamListBase>) => void) => {
    const stopWaiting = container?.addListener('state', ({ data }) => {
      const gate = data.state?.routes[0]?.state
      if (gate?.routes[0]?.name !== 'AppStack') return
      stopWaiting?.()
      next(container)
    })
  }
}
