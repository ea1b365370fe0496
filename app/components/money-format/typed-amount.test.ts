import { formatInputAmount } from './money'
import { editAmounts, markDecimals, unmark } from './typed-amount'

test.each([
  ['', '0'],
  ['.', '.'],
  ['.5', '0.5'],
  ['007', '7'],
  ['1234.', '1,234.'],
  ['1234.50', '1,234.50'],
  ['1234.5678', '1,234.568'],
])('"%s" is echoed as "%s"', (text, shown) => {
  expect(formatInputAmount(text)).toBe(shown)
})

const edit = (typed: string, ...before: string[]) =>
  editAmounts({
    side: 'local',
    marked: markDecimals(
      typed,
      before.map((marked) => ({ text: unmark(marked), marked })),
    ),
  })

/** Types as a person does: each key follows what the field shows by then. "<" deletes. */
function type(keys: string) {
  let last = edit('', '')
  for (const key of keys) {
    const marked = last?.texts.local ?? ''
    const shown = unmark(marked)
    last = edit(key === '<' ? shown.slice(0, -1) : shown + key, marked) ?? last
  }
  return [unmark(last?.texts.local ?? ''), last?.amounts.localAmount]
}

test.each([
  ['1.05', '1.05', 1.05],
  ['10.050', '10.050', 10.05],
  ['1234.5', '1,234.5', 1234.5],
  ['1234.5<<<', '123', 123],
  ['1.2345', '1.234', 1.234],
  ['1.2.3', '1.23', 1.23],
  ['.', '.', 0],
  ['.5', '0.5', 0.5],
  ['1e5+*a', '15', 15],
  ['5<', '', 0],
  ['1,5', '15', 15],
])('the keys %s give "%s"', (keys, text, amount) => {
  expect(type(keys)).toEqual([text, amount])
})

describe('where the decimal point is a comma', () => {
  beforeEach(() => jest.spyOn(Number.prototype, 'toLocaleString').mockReturnValue('0,1'))
  afterEach(() => jest.restoreAllMocks())

  test.each([
    ['1234,50', '1,234.50', 1234.5],
    ['1234<', '123', 123],
    [',', '.', 0],
    // The next separator tells what the first one was.
    ['50.000', '50.000', 50],
    ['50.000,00', '50,000.00', 50000],
    ['1.000.000', '1,000,000', 1000000],
    ['1.234.567,89', '1,234,567.89', 1234567.89],
    ['1,234.56', '1,234.56', 1234.56],
    ['1.234,<<', '123', 123],
    // Hit by mistake.
    ['12,500,', '12.500', 12.5],
    ['0.500,', '0.500', 0.5],
    ['1.50,', '1.50', 1.5],
  ])('the keys %s give "%s"', (keys, text, amount) => {
    expect(type(keys)).toEqual([text, amount])
  })

  test('points part the groups of a pasted amount', () => {
    expect(edit('1.500', '')?.amounts.localAmount).toBe(1500)
    expect(edit('0.500', '')?.amounts.localAmount).toBe(0.5)
  })

  test('a key over a selection leaves the point alone', () => {
    expect(edit('1.200', '1.500')?.amounts.localAmount).toBe(1.2)
    expect(edit('45,5', '45,000')?.amounts.localAmount).toBe(455)
  })

  test('a comma typed before the field is drawn again stays a point', () => {
    const before = [
      { text: '12.', marked: '12.' },
      { text: '12,', marked: '12.' },
    ]
    expect(markDecimals('12,5', before)).toBe('12.5')
  })
})

test.each([
  ['', '12,50', 12.5],
  ['', '1.234,50', 1234.5],
  ['', '1,234,567', 1234567],
  ['', '0,500', 0.5],
  ['', ' 1,234.5.6 ', 1234.56],
  ['500', '1,500', 1500],
  // Added to what was there.
  ['1,234', '1,23456', 123456],
])('over "%s" a paste leaves "%s", which is %d', (shown, typed, amount) => {
  expect(edit(typed, shown)?.amounts.localAmount).toBe(amount)
})

test('a key that is quicker than the field counts as a key', () => {
  expect(edit('1,2', '123', '1,23')?.amounts.localAmount).toBe(12)
})

test.each([
  ['3000', 'local', '1500', 3000, 2, '3,000', '2'],
  ['2.5', 'dollar', 1500, 3750, 2.5, '3,750', '2.5'],
  ['5', 'local', 1500, 5, 0, '5', ''],
  ['5', 'local', undefined, 5, 0, '5', ''],
  ['5', 'local', 0, 5, 0, '5', ''],
] as const)(
  '%s typed in %s at a rate of %s',
  (typed, side, rate, localAmount, dollarAmount, local, dollar) => {
    expect(editAmounts({ side, marked: typed }, rate)).toEqual({
      amounts: { localAmount, dollarAmount },
      texts: { local, dollar },
    })
  },
)

test.each(['12a', '+', '1.2345', '0x1F', '9007199254740991', '9007199254740'])(
  '%s dollars are refused',
  (typed) => {
    expect(editAmounts({ side: 'dollar', marked: typed }, 1500)).toBeUndefined()
  },
)
