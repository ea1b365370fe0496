import type { NavigationState, PartialState } from '@react-navigation/native'

import { fastStore } from '@/platform/fastStore'

const KEY = 'NAVIGATION_STATE'
const store = fastStore.open('navigation-state')

type State = NavigationState | PartialState<NavigationState>

/** Keeps where the user stands in the sign-up wizard, so that a restart goes on there. */
export function saveNavigationState(state: State) {
  if (holdsSignInAlone(state)) store.set(KEY, JSON.stringify(state))
}

export const forgetNavigationState = () => store.set(KEY, '')

export function readNavigationState() {
  try {
    const state: State = JSON.parse(store.getText(KEY) ?? '', readRoutes)
    return holdsSignInAlone(state) ? state : undefined
  } catch {
    return undefined
  }
}

/** These need a token, a password or a PIN that is held in memory only: the step before asks again. */
const STEPS_OF_ONE_RUN = ['VerifyPhoneNumber', 'CreatePIN', 'ConfirmPIN']

/** Throws unless every stack is a list of routes: the container would at each start. */
const readRoutes = (key: string, value: State['routes']) =>
  key === 'routes' ? value.filter(({ name }) => !STEPS_OF_ONE_RUN.includes(name)) : value

/** Screens of the account take functions and private data as parameters: those stay off the disk. */
function holdsSignInAlone({ routes }: State) {
  const gate = routes[0]
  return routes.length === 1 && gate?.name === 'App' && gate.state?.routes[0]?.name === 'AuthStack'
}
