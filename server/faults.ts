import { callOf, toPattern } from './route-pattern'

type Fault = {
  kind: 'refuse' | 'answer' | 'delay' | 'hold' | 'holdAnswer' | 'garble' | 'drop'
  route: string
  /** How many calls it meets: one, but every call for an `answer` or a `delay`. */
  times?: number
  message?: string
  status?: number
  body?: unknown
  ms?: number
}

type PlannedFault = Fault & { times: number; release: () => void; released: Promise<void> }

/** Those that are used up stay in the list: calls may still wait for their release. */
let planned: PlannedFault[] = []

export function planFault(fault: Fault) {
  let open = () => {}
  const released = new Promise<void>((resolve) => (open = resolve))
  const isLasting = fault.kind === 'answer' || fault.kind === 'delay'
  const times = fault.times ?? (isLasting ? Infinity : 1)
  const entry = { ...fault, times, released, release }
  // A new answer takes the place of the last one; refusals and holds meet calls one after the other.
  if (isLasting) planned.unshift(entry)
  else planned.push(entry)
  return release

  function release() {
    entry.times = 0
    open()
  }
}

/** Lets all calls go on that wait because of this route, and those to come. */
export const releaseFaults = (route: string) =>
  planned
    .filter((fault) => fault.route === route && fault.kind.startsWith('hold'))
    .forEach(({ release }) => release())

/**
 * Trouble for the calls to come, for tests and for trying things out. A route is written
 * `GET /api/v2/users/:id/get-wallet`, or with a value for `:id`; a query behind it narrows it down,
 * as in `GET /api/v1/config?entity=currency`. A reset of the server ends it all.
 */
export const faults = {
  /** The server does nothing and says why. */
  refuse: (route: string, message: string, status = 400, times?: number) =>
    planFault({ kind: 'refuse', route, message, status, times }),
  /** The server does nothing and gives this answer, as often as it is asked. */
  answer: (route: string, body: unknown, status = 200, times?: number) =>
    planFault({ kind: 'answer', route, body, status, times }),
  /** Holds every call back for `ms` milliseconds. */
  delay: (route: string, ms: number, times?: number) =>
    planFault({ kind: 'delay', route, ms, times }),
  /** Holds a call back until the function that it gives is called. */
  hold: (route: string, times?: number) => planFault({ kind: 'hold', route, times }),
  /** The server acts, but its answer waits until the function that it gives is called. */
  holdAnswer: (route: string, times?: number) => planFault({ kind: 'holdAnswer', route, times }),
  /** The server acts, but nobody can read its answer. */
  garble: (route: string, times?: number) => planFault({ kind: 'garble', route, times }),
  /** The connection ends before the server has seen the call. */
  drop: (route: string, times?: number) => planFault({ kind: 'drop', route, times }),
  clear: () => {
    for (const { release } of planned) release()
    planned = []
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
  const fault = planned.find((each) => each.kind === kind && each.times > 0 && meets(each, request))
  if (fault) fault.times -= 1
  return fault
}
