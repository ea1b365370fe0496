import type { NavigationState, PartialState } from '@react-navigation/native'

import { fastStore } from '@/platform/fastStore'

const KEY = 'NAVIGATION_STATE'
const store = fastStore.open('navigation-state')

type State = NavigationState | PartialState<NavigationState>

/** Keeps where the user stands in the sign-up wizard, so that a restart goes on there. */
export function saveNavigationState(state: State) {
  if (holdsSignInAlone(state)) store.set(KEY, JSON.stringify(state))
}

export function readNavigationState() {
  try {
    const state: State = JSON.parse(store.getText(KEY) ?? '')
    return holdsSignInAlone(state) ? state : undefined
  } catch {
    return undefined
  }
}

/** Screens of the account take functions and private data as parameters: those stay off the disk. */
function holdsSignInAlone({ routes }: State) {
  const gate = routes[0]
  return routes.length === 1 && gate?.name === 'App' && gate.state?.routes[0]?.name === 'AuthStack'
}
