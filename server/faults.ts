import { callOf, toPattern } from './route-pattern'

type Fault = {
  kind: 'refuse' | 'delay' | 'garble' | 'drop'
  route: string
  /** How many calls it meets. */
  times?: number
  message?: string
  status?: number
  ms?: number
}

let planned: (Fault & { times: number })[] = []

export const planFault = (fault: Fault) => planned.push({ ...fault, times: fault.times ?? 1 })

/**
 * Trouble for the calls to come, for tests and for trying things out. A route is written
 * `GET /api/v2/users/:id/get-wallet`, or with a value for `:id`. A reset of the server ends it all.
 */
export const faults = {
  /** The server does nothing and says why. */
  refuse: (route: string, message: string, status = 400, times = 1) =>
    planFault({ kind: 'refuse', route, message, status, times }),
  /** Holds every call back for `ms` milliseconds. */
  delay: (route: string, ms: number, times = Infinity) =>
    planFault({ kind: 'delay', route, ms, times }),
  /** The server acts, but nobody can read its answer. */
  garble: (route: string, times = 1) => planFault({ kind: 'garble', route, times }),
  /** The connection ends before the server has seen the call. */
  drop: (route: string, times = 1) => planFault({ kind: 'drop', route, times }),
  clear: () => {
    planned = []
  },
}

/** What was planned for this call, which uses it up. */
export function takeFault(kind: Fault['kind'], request: Request): Fault | undefined {
  const call = callOf(request)
  const fault = planned.find((each) => each.kind === kind && toPattern(each.route).test(call))
  if (fault) {
    fault.times -= 1
    planned = planned.filter(({ times }) => times > 0)
  }
  return fault
}
