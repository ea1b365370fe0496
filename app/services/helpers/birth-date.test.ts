import { formatBirthDate, getYearAllowed } from './birth-date'

test.each([
  ['1990-01-01T00:00:00.000Z', '1st January, 1990'],
  ['1989-12-31T23:30:00.000Z', '31st December, 1989'],
  ['not a date', ''],
  [undefined, ''],
])('%s reads %j', (date, text) => {
  expect(formatBirthDate(date)).toBe(text)
})

test('somebody born on 29 February comes of age on 1 March', () => {
  jest.useFakeTimers({ now: new Date('2024-02-29T12:00:00Z') })
  expect(getYearAllowed(18).toISOString()).toBe('2006-03-01T12:00:00.000Z')
})
