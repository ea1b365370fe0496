/** A saved record. Fields that are missing, or have another form than they should, begin anew. */
export const restoreFields = <State extends object>(
  initial: State,
  saved: unknown,
  // For fields that begin empty: an example of what they hold later.
  forms: Partial<State> = {},
): State => ({ ...initial, ...pickFields<State>({ ...initial, ...forms }, saved) })

/** Those fields of a saved record that have the form of the example's, further in too. */
export const pickFields = <State extends object>(
  example: { [Field in keyof State]: unknown },
  saved: unknown,
) =>
  Object.fromEntries(
    Object.entries(example).flatMap(([name, value]) => {
      const found = fieldOf(saved, name)
      return hasFormOf(value, found) ? [[name, found]] : []
    }),
  ) as Partial<State>

const fieldOf = (record: unknown, name: string) =>
  (record as Record<string, unknown> | null | undefined)?.[name]

function hasFormOf(example: unknown, found: unknown): boolean {
  // What begins empty may hold anything later.
  if (example === null || example === undefined) return found !== undefined
  if (found === null || typeof found !== typeof example) return false
  if (Array.isArray(found) !== Array.isArray(example)) return false
  return (
    typeof example !== 'object' ||
    Object.entries(example).every(([name, value]) => {
      const part = fieldOf(found, name)
      // Screens read on in records, so those may not be missing.
      return (part === undefined && typeof value !== 'object') || hasFormOf(value, part)
    })
  )
}
