type DeviceCall = { module: string; call: string; args: unknown[] }

/** By module and call, as in `deviceAnswers.tracking = { status: async () => 'authorized' }`. */
type DeviceAnswers = Record<string, Record<string, (...args: never[]) => unknown>>

declare global {
  var deviceLog: DeviceCall[]
  var deviceAnswers: DeviceAnswers
}

const LONGEST_LOG = 200

// A test may have set its answers before the app loads.
globalThis.deviceLog ??= []
globalThis.deviceAnswers ??= {}

/**
 * Gives a twin's functions an entry in `globalThis.deviceLog` for each call, and lets tests replace
 * them in `globalThis.deviceAnswers`. Name calls that take a PIN, password, key or token in
 * `secrets`: their arguments are left out.
 */
export function logCalls<Twin extends object>(
  module: string,
  twin: Twin,
  secrets: (keyof Twin)[] = [],
): Twin {
  const hidden: PropertyKey[] = secrets
  const entries = Object.entries(twin).map(([call, usual]: [string, unknown]) => {
    if (typeof usual !== 'function') return [call, usual]

    const logged = (...args: never[]): unknown => {
      globalThis.deviceLog.push({ module, call, args: hidden.includes(call) ? [] : args })
      if (globalThis.deviceLog.length > LONGEST_LOG) globalThis.deviceLog.shift()
      const answer = globalThis.deviceAnswers[module]?.[call] ?? usual
      return answer(...args)
    }
    return [call, logged]
  })
  return Object.fromEntries(entries)
}
