import { callOf, toPattern } from './route-pattern'

type Fault = {
  kind: 'refuse' | 'answer' | 'delay' | 'hold' | 'holdAnswer' | 'garble' | 'drop'
  route: string
  /** How many calls it meets. */
  times?: number
  message?: string
  status?: number
  body?: unknown
  ms?: number
}

type PlannedFault = Fault & { times: number; release: () => void; released: Promise<void> }

let planned: PlannedFault[] = []
/** Calls that wait for their release are no longer planned. */
let holding: PlannedFault[] = []

export function planFault(fault: Fault) {
  let release = () => {}
  const released = new Promise<void>((resolve) => (release = resolve))
  planned.push({ ...fault, times: fault.times ?? 1, release, released })
  return release
}

/** Lets all calls go on that wait because of this route. */
export const releaseFaults = (route: string) =>
  [...planned, ...holding]
    .filter((fault) => fault.route === route)
    .forEach((fault) => fault.release())

/**
 * Trouble for the calls to come, for tests and for trying things out. A route is written
 * `GET /api/v2/users/:id/get-wallet`, or with a value for `:id`; a query behind it narrows it down,
 * as in `GET /api/v1/config?entity=currency`. A reset of the server ends it all.
 */
export const faults = {
  /** The server does nothing and says why. */
  refuse: (route: string, message: string, status = 400, times = 1) =>
    planFault({ kind: 'refuse', route, message, status, times }),
  /** The server does nothing and gives this answer, as often as it is asked. */
  answer: (route: string, body: unknown, status = 200, times = Infinity) =>
    planFault({ kind: 'answer', route, body, status, times }),
  /** Holds every call back for `ms` milliseconds. */
  delay: (route: string, ms: number, times = Infinity) =>
    planFault({ kind: 'delay', route, ms, times }),
  /** Holds a call back until the function that it gives is called. */
  hold: (route: string, times = 1) => planFault({ kind: 'hold', route, times }),
  /** The server acts, but its answer waits until the function that it gives is called. */
  holdAnswer: (route: string, times = 1) => planFault({ kind: 'holdAnswer', route, times }),
  /** The server acts, but nobody can read its answer. */
  garble: (route: string, times = 1) => planFault({ kind: 'garble', route, times }),
  /** The connection ends before the server has seen the call. */
  drop: (route: string, times = 1) => planFault({ kind: 'drop', route, times }),
  clear: () => {
    for (const { release } of [...planned, ...holding]) release()
    planned = []
    holding = []
  },
}

function meets({ route }: Fault, request: Request) {
  const [path = '', query] = route.split('?')
  const { searchParams } = new URL(request.url)
  const wanted = [...new URLSearchParams(query)]
  return (
    toPattern(path).test(callOf(request)) &&
    wanted.every(([name, value]) => searchParams.get(name) === value)
  )
}

/** What was planned for this call, which uses it up. */
export function takeFault(kind: Fault['kind'], request: Request): PlannedFault | undefined {
  const fault = planned.find((each) => each.kind === kind && meets(each, request))
  if (fault) {
    fault.times -= 1
    planned = planned.filter(({ times }) => times > 0)
  }
  return fault
}

export async function waitForRelease(kind: 'hold' | 'holdAnswer', request: Request) {
  const fault = takeFault(kind, request)
  if (!fault) return
  holding.push(fault)
  await fault.released
}
