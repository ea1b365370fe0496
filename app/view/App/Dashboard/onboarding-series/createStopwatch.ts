/** Counts the seconds for which it runs. */
export function createStopwatch() {
  let earlier = 0
  let startedAt: number | undefined

  const elapsed = () => earlier + (startedAt === undefined ? 0 : Date.now() - startedAt)

  return {
    getSeconds: () => Math.floor(elapsed() / 1000),
    start: () => {
      startedAt ??= Date.now()
    },
    toggle: () => {
      earlier = elapsed()
      startedAt = startedAt === undefined ? Date.now() : undefined
    },
    reset: () => {
      earlier = 0
      if (startedAt !== undefined) startedAt = Date.now()
    },
  }
}
