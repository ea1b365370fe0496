/** A saved record. Fields that are missing, or have another form than the initial ones, begin anew. */
export const restoreFields = <State extends object>(initial: State, saved: unknown) =>
  Object.fromEntries(
    Object.entries(initial).map(([name, value]: [string, unknown]) => {
      const found = (saved as Record<string, unknown> | null | undefined)?.[name]
      return [name, hasFormOf(value, found) ? found : value]
    }),
  ) as State

function hasFormOf(initial: unknown, found: unknown) {
  // What begins empty may hold anything later.
  if (initial === null || initial === undefined) return found !== undefined
  return (
    found !== null &&
    typeof found === typeof initial &&
    Array.isArray(found) === Array.isArray(initial)
  )
}
