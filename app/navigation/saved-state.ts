import type { NavigationState, PartialState } from '@react-navigation/native'

import { fastStore } from '@/platform/fastStore'

const KEY = 'NAVIGATION_STATE'
const store = fastStore.open('navigation-state')

type State = NavigationState | PartialState<NavigationState>

/** Keeps where the user stands in the sign-up wizard, so that a restart goes on there. */
export function saveNavigationState(state: State) {
  if (findSignInSteps(state)) store.set(KEY, JSON.stringify(state))
}

export const forgetNavigationState = () => store.set(KEY, '')

export function readNavigationState(): State | undefined {
  try {
    // By name alone: whatever else of the text is damaged would stop the app at each start.
    const steps = findSignInSteps(JSON.parse(store.getText(KEY) ?? ''))
      ?.filter(({ name }) => !STEPS_OF_ONE_RUN.includes(name))
      .map(({ name }) => ({
        name: String(name),
        ...(name === 'MoreInformation' && { params: { isResumed: true } }),
      }))
    if (!steps?.length) return undefined
    return {
      routes: [
        { name: 'App', state: { routes: [{ name: 'AuthStack', state: { routes: steps } }] } },
      ],
    }
  } catch {
    return undefined
  }
}

/** These need what is held in memory only, as a token, a PIN or parameters: the step before asks again. */
const STEPS_OF_ONE_RUN = ['VerifyPhoneNumber', 'CreatePIN', 'ConfirmPIN', 'Info', 'ExternalLinks']

/** Screens of the account take functions and private data as parameters: those stay off the disk. */
function findSignInSteps({ routes }: State) {
  const gate = routes[0]
  const side = gate?.state?.routes[0]
  if (routes.length !== 1 || gate?.name !== 'App' || side?.name !== 'AuthStack') return undefined
  return side.state?.routes
}
