import { getLimitByVerificationLevel } from './limits'

test.each([
  [false, false, 1500, 75_000],
  [false, true, 1500, 75_000],
  [true, false, 1500, 150_000],
  [true, true, 1500, 9_000_000],
  [false, false, undefined, 50],
])('email %p, ID %p, rate %p: at most %p', (emailVerified, idVerified, buyRate, expected) => {
  const level = { rate: { buyRate }, emailVerified, idVerified }
  expect(getLimitByVerificationLevel({ ...level, limit: 9_000_000 })).toBe(expected)
})
