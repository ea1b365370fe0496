import type { NavigationState, PartialState } from '@react-navigation/native'

import { isAnybodyStaying } from './useStayWhile'

let waiting: (() => void) | undefined

/**
 * Opens a link. One that arrives while a payment is being sent would hide how it ends: it waits until
 * the user has seen that and is back on the first page of a tab.
 */
export function openInTime(open: () => void) {
  if (isAnybodyStaying()) waiting = open
  else open()
}

/** For each change of the open pages. */
export function openWaitingLink(state?: NavigationState) {
  if (!waiting || !isOnFirstPage(state)) return
  const open = waiting
  waiting = undefined
  open()
}

function isOnFirstPage(state?: NavigationState | PartialState<NavigationState>): boolean {
  if (!state) return true
  const { type, routes, index = routes.length - 1 } = state
  return (type !== 'stack' || index === 0) && isOnFirstPage(routes[index]?.state)
}
