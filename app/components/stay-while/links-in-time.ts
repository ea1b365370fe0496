import type { NavigationState, PartialState } from '@react-navigation/native'

import { isAnybodyStaying } from './useStayWhile'

let waiting: (() => void)[] = []

/**
 * Opens a link. One that arrives while a payment is being sent would hide how it ends: it waits until
 * the user has seen that and is back on the first page of a tab.
 */
export function openInTime(open: () => void) {
  if (isAnybodyStaying()) waiting.push(open)
  else open()
}

/** For each change of the open pages. Of several links, each waits until the user is back again. */
export function openWaitingLink(state?: NavigationState) {
  if (waiting.length > 0 && isOnFirstPage(state)) waiting.shift()?.()
}

/** For the end of a session: the next one may be somebody else's. */
export function forgetWaitingLinks() {
  waiting = []
}

function isOnFirstPage(state?: NavigationState | PartialState<NavigationState>): boolean {
  if (!state) return true
  const { type, routes, index = routes.length - 1 } = state
  return (type !== 'stack' || index === 0) && isOnFirstPage(routes[index]?.state)
}
