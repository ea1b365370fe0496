import type { UnknownAction } from '@reduxjs/toolkit'

import type { RequestStatus } from '@/services/helpers/requests'

/** By action type: the fields that change. A handler names the fields that it reads of its action. */
type Handlers<State> = Record<string, (state: State, action: never) => Partial<State>>

/**
 * A handled action gives a new record, any other the same one: what is saved and what is drawn
 * again goes by that.
 */
export function sliceReducer<State extends object>(
  initialState: State,
  handlers: Handlers<State>,
  progress: Record<string, RequestStatus> = {},
) {
  return (state: State | undefined = initialState, action: UnknownAction): State => {
    const requestStatus = progress[action.type]
    const handle = handlers[action.type]
    if (!requestStatus && !handle) return state

    return {
      ...state,
      ...(requestStatus && { requestStatus }),
      ...handle?.(state, action as never),
    }
  }
}

/** A handler that replaces a field by the one of the same name in the action. */
export const replace =
  <Field extends string>(field: Field) =>
  (_: unknown, action: Record<Field, never>) =>
    ({ [field]: action[field] }) as Record<Field, never>

const STATUS_BY_ENDING: Record<string, RequestStatus> = {
  REQUEST: 'pending',
  SUCCESS: 'success',
  ERROR: 'failed',
}

/** The word that each request, success and error type of a slice puts into its `requestStatus`. */
export function progressOf<Name extends string>(
  types: Record<Name, string>,
  { except = [] }: { except?: NoInfer<Name>[] } = {},
) {
  const progress: Record<string, RequestStatus> = {}
  for (const name in types) {
    const status = STATUS_BY_ENDING[name.slice(name.lastIndexOf('_') + 1)]
    if (status && !except.includes(name)) progress[types[name]] = status
  }
  return progress
}
