import { savePIN, removePIN } from '@/services/storage'

import { completeTransactionWithBiometrics, extractErrorMessage, parseURL } from './index'

test.each([
  [
    'https://app.example/hooks/volume?status=COMPLETED&paymentId=a%20b#top',
    '/hooks/volume',
    { status: 'COMPLETED', paymentId: 'a b' },
  ],
  [
    'https://app.example?next=https://x.example/hooks/volume',
    '',
    { next: 'https://x.example/hooks/volume' },
  ],
  ['kova://wallet/1?tab=2&100%&', '', { tab: '2', '100%': '' }],
  ['', '', {}],
])('the link %p', (link, pathname, searchParams) => {
  expect(parseURL(link)).toEqual({ pathname, searchParams })
})

test.each([
  [{ response: { data: { message: 'Not enough money' } } }, 'Not enough money'],
  [{ response: { message: 'Too slow', data: { message: 'Later' } } }, 'Too slow'],
  [{ response: { data: { message: { code: 1 } } } }, undefined],
  [new Error('Network Error'), undefined],
  [null, undefined],
])('the message of %j is %p', (error, message) => {
  expect(extractErrorMessage(error)).toBe(message)
})

describe('a transaction is confirmed by biometrics', () => {
  const calls = () =>
    globalThis.deviceLog.filter(({ module }) => module === 'biometrics').map(({ call }) => call)

  test.each([
    ['', true, [], ['release']],
    ['123456', true, [['123456']], ['sensor', 'prompt', 'release']],
    ['123456', false, [], ['sensor', 'prompt', 'release']],
  ])('with the PIN "%s", recognised: %p', async (pin, isRecognised, confirmed, expectedCalls) => {
    await removePIN()
    await savePIN(pin)
    globalThis.deviceLog.length = 0
    globalThis.deviceAnswers = {
      biometrics: {
        prompt: () => (isRecognised ? Promise.resolve() : Promise.reject(new Error('No'))),
      },
    }

    const handleConfirm = jest.fn()
    await completeTransactionWithBiometrics(handleConfirm)
    expect(handleConfirm.mock.calls).toEqual(confirmed)
    expect(calls()).toEqual(expectedCalls)
  })
})
