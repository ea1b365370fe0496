import appsFlyer from 'react-native-appsflyer'

import { attribution } from './attribution'

jest.mock('react-native-appsflyer', () => ({
  __esModule: true,
  default: { initSdk: jest.fn(), getAppsFlyerUID: jest.fn() },
}))
const sdk = jest.mocked(appsFlyer)

const start = (devKey: string) =>
  attribution.start({
    devKey,
    appId: '',
    debug: false,
    conversionListener: true,
    deepLinkListener: true,
    trackingWaitSeconds: 20,
  })

test('requests wait for the id briefly, once, and never in a build without the key', async () => {
  jest.useFakeTimers()
  start('')
  await expect(attribution.getId()).rejects.toThrow('off')

  start('key')
  sdk.getAppsFlyerUID.mockImplementationOnce((answer) => answer(new Error('No network'), ''))
  await expect(attribution.getId()).rejects.toThrow('No network')

  // From here on the service keeps silent.
  await Promise.all([
    expect(attribution.getId()).rejects.toThrow('does not answer'),
    jest.advanceTimersByTimeAsync(2000),
  ])
  await expect(attribution.getId()).rejects.toThrow('does not answer')

  const [answer] = sdk.getAppsFlyerUID.mock.lastCall ?? []
  answer?.(new Error(), 'late-id')
  await jest.advanceTimersByTimeAsync(0)
  await expect(attribution.getId()).resolves.toBe('late-id')
})
