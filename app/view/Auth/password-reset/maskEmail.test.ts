import { maskEmail } from './maskEmail'

test.each([
  ['hello@example.com', 'h***o@example.com'],
  ['ab@example.com', 'ab@example.com'],
  ['a@example.com', 'a@example.com'],
])('%s shows as %s', (email, masked) => {
  expect(maskEmail(email)).toBe(masked)
})
