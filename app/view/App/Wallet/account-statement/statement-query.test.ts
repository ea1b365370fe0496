import { toStatementQuery } from './statement-query'

test.each([
  [[12, 5, 9], 'startDate=2026-01-31&endDate=2026-02-01&planIds=12,5,9'],
  ['all' as const, 'startDate=2026-01-31&endDate=2026-02-01'],
])('the days and the plans %p', (selection, query) => {
  // Late in one evening and early in one morning, which other time zones count to other days.
  const [start, end] = [new Date(2026, 0, 31, 23, 59), new Date(2026, 1, 1, 0, 1)]
  expect(toStatementQuery(start, end, selection)).toBe(query)
})
