import dayjs from 'dayjs'

import { type Frequency, getChargeDate } from './charge-dates'

// A Wednesday.
const now = dayjs('2025-01-15T13:00')
// East of Greenwich midnight still belongs to the day before.
const daily = now.toDate().getTimezoneOffset() < 0 ? '2025-01-16' : '2025-01-17'

test.each<[Frequency, string | number | undefined, string]>([
  ['daily', undefined, daily],
  ['weekly', 'Sunday', '2025-01-20'],
  ['weekly', 'Monday', '2025-01-21'],
  ['weekly', 'Wednesday', '2025-01-23'],
  ['weekly', 'Saturday', '2025-01-26'],
  ['monthly', 16, '2025-01-16'],
  ['monthly', 15, '2025-02-15'],
  ['monthly', 14, '2025-02-14'],
])('%s, %s: first charged on %s', (frequency, day, date) => {
  expect(getChargeDate(frequency, { time: '08:00', day }, now)).toMatch(`${date}T08:`)
})

test('a month that is shorter than this one is not skipped', () => {
  const lastOfJanuary = dayjs('2025-01-31T13:00')
  expect(getChargeDate('monthly', { time: '23:00', day: 28 }, lastOfJanuary)).toBe(
    '2025-02-28T23:00:00.000Z',
  )
})
