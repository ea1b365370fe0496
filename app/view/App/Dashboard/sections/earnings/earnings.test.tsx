import { act, screen, waitFor } from '@testing-library/react-native'

import { renderScreen, runHooks } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'

import { EarningsButton } from './EarningsButton'
import { getMonthString, subtractMonths } from './period'
import { useEarningsSummary } from './useEarningsSummary'

const at = (date: string) =>
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'], now: new Date(`${date}T12:00`) })
afterEach(() => jest.useRealTimers())

test.each([
  ['2024-01-15', 3, '2023-10-15', 'OCT-JAN 2024'],
  ['2024-01-15', 12, '2023-01-15', 'JAN-JAN 2024'],
  ['2023-03-31', 1, '2023-03-03', 'MAR-MAR 2023'],
])('seen on %s, a period of %i months begins on %s', (today, months, expected, label) => {
  at(today)
  const start = subtractMonths(months)
  expect(start).toEqual(new Date(`${expected}T12:00`))
  expect(getMonthString(start)).toBe(label)
})

test.each([
  ['2023-04-27', false],
  ['2023-04-28', true],
  ['2024-02-26', false],
  ['2024-02-27', true],
])('the last three days of a month offer its earnings: %s', async (today, isOffered) => {
  at(today)
  await renderScreen(<EarningsButton />)
  expect(screen.queryAllByRole('button', { name: /Earning Summary/ })).toHaveLength(+isOffered)
})

test('figures keep their period when another one cannot be loaded', async () => {
  const { hooks } = await runHooks(() => useEarningsSummary('NG'))
  await waitFor(() => expect(hooks.current.isLoading).toBe(false))
  const { earnings, monthRange } = hooks.current

  standIn.refuse('GET /api/v2/user-plans/earnings-summary', 'Not now')
  await act(() => hooks.current.choosePeriod(1))
  await waitFor(() => expect(hooks.current.isLoading).toBe(false))
  expect(hooks.current).toMatchObject({ earnings, monthRange, sliderValue: 0 })

  await act(() => hooks.current.choosePeriod(1))
  await waitFor(() => expect(hooks.current.isLoading).toBe(false))
  expect(hooks.current.sliderValue).toBe(1)
  expect(hooks.current.earnings?.periodEarnings).toBeGreaterThan(Number(earnings?.periodEarnings))
  expect(hooks.current.localEarnings).toBeGreaterThan(100_000)
})
