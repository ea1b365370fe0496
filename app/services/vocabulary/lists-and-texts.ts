/**
 * Sorts lists by a value read from each row, and shortens or recases texts. The sort works on a
 * copy, so the caller's list keeps its order, and rows with equal values stay in the order they
 * came in.
 */
const sortBy = <Row>(rows: readonly Row[], read: (row: Row) => string | number) =>
  [...rows].sort((a, b) => {
    if (read(a) === read(b)) return 0
    return read(a) < read(b) ? -1 : 1
  })

export const sortArray = <Key extends string, Row extends Record<Key, string | number>>(
  rows: readonly Row[],
  key: Key,
) => sortBy(rows, (row) => row[key])

/**
 * Lower case for the comparison only: "alpha" comes before "Beta", though capitals sort first in
 * plain text.
 */
export const sortBanks = <Bank extends { name: string }>(banks: readonly Bank[]) =>
  sortBy(banks, ({ name }) => name.toLowerCase())

/** The dots come on top of `length`. */
export const truncateText = (text: string | null | undefined, length: number) =>
  text && text.length > length ? `${text.slice(0, length)}...` : (text ?? '')

export const convertStringToSentenceCase = (text: unknown) =>
  typeof text === 'string' ? text.charAt(0).toUpperCase() + text.slice(1).toLowerCase() : undefined
