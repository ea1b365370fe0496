import { formatInputAmount } from './money'
import { editAmounts } from './typed-amount'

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

/** Types as a person does: each key follows what the field shows by then. "<" deletes. */
function type(keys: string) {
  let edit = editAmounts('', 'local')
  for (const key of keys) {
    const shown = edit?.texts.local ?? ''
    edit = editAmounts(key === '<' ? shown.slice(0, -1) : shown + key, 'local') ?? edit
  }
  return [edit?.texts.local, edit?.amounts.localAmount]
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

test('where the decimal point is a comma, the keyboard has no other', () => {
  jest.spyOn(Number.prototype, 'toLocaleString').mockReturnValue('0,1')
  expect(type('1234,50')).toEqual(['1,234.50', 1234.5])
  expect(type(',')).toEqual(['.', 0])
  jest.restoreAllMocks()
})

test.each([
  ['3000', 'local', '1500', 3000, 2, '3,000', '2'],
  ['2.5', 'dollar', 1500, 3750, 2.5, '3,750', '2.5'],
  [' 1,234.5.6 ', 'dollar', 2, 2469.12, 1234.56, '2,469.12', '1,234.56'],
  ['5', 'local', 1500, 5, 0, '5', ''],
  ['5', 'local', undefined, 5, 0, '5', ''],
  ['5', 'local', 0, 5, 0, '5', ''],
] as const)(
  '%s typed in %s at a rate of %s',
  (typed, side, rate, localAmount, dollarAmount, local, dollar) => {
    expect(editAmounts(typed, side, rate)).toEqual({
      amounts: { localAmount, dollarAmount },
      texts: { local, dollar },
    })
  },
)

test.each(['12a', '+', '1.2345', '0x1F', '9007199254740991', '9007199254740'])(
  '%s dollars are refused',
  (typed) => {
    expect(editAmounts(typed, 'dollar', 1500)).toBeUndefined()
  },
)
