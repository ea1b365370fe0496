import { calculatePlanPercentageInc, formatInput, formatPlanValue } from './format-amount'

test.each([
  ['', ''],
  ['999', '999'],
  ['1234.', '1,234.'],
  ['1,234,567.50', '1,234,567.50'],
  ['12345678901.5', '12,345,678,901.5'],
  ['1.2.3', '1.2'],
  ['.12345', '.12345'],
  [undefined, '0.00'],
  [null, '0.00'],
])('a typed %p is shown as %p', (text, shown) => {
  expect(formatInput(text)).toBe(shown)
})

test.each([
  [1234.5, '$1,234.50', 1234.5],
  ['12', '$12.00', 12],
  [0.125, '$0.13', 0.125],
  [1.005, '$1.00', 1.005],
  [-1234567.5, '- $1,234,567.50', -1234567.5],
  [-0.001, '- $0.00', -0.001],
  ['1,234', '$0.00', 0],
  [null, '$0.00', 0],
  [undefined, '$0.00', 0],
  [1 / 0, '$0.00', 0],
])('a value of %p is shown as %p', (value, shown, number) => {
  expect(formatPlanValue(value)).toBe(shown)
  expect(formatPlanValue(value, true, '₦')).toBe(shown.replace('$', '₦'))
  expect(formatPlanValue(value, false)).toBe(number)
})

test.each([
  [undefined, '', true],
  [[9], '', true],
  [[9, 12.5], '12.50', true],
  [[9, -3.1], '-3.10', false],
  [[9, undefined], '0.00', true],
])('performance of %p', (changes, percentageIncrease, isPositive) => {
  const returns = changes?.map((percentChange) => ({ percentChange }))
  expect(calculatePlanPercentageInc(returns)).toMatchObject({ percentageIncrease, isPositive })
})
