import { EnvConfig } from '@/services/config'

import { isSuccessAddress, readOutcome } from './provider-page'

const address = EnvConfig.MOMO_SUCCESS_URL.replace(':id', 'ref_1')

test.each([
  [address, true],
  [`${address}?status=ok`, true],
  [`${address}0`, false],
  [`https://elsewhere.example/?back=${address}`, false],
])('%s ends the payment: %p', (url, isEnd) => {
  expect(isSuccessAddress(url, 'ref_1')).toBe(isEnd)
})

test.each([
  ['{"type":"success"}', 'success'],
  ['{"type":"waiting"}', 'waiting'],
  ['null', 'waiting'],
  ['hello', 'waiting'],
])('the message %s means %s', (message, outcome) => {
  expect(readOutcome(message)).toBe(outcome)
})
