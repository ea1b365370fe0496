import { fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'

import { CardCheckout } from './cardCheckout'

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))
jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { extra: { CARD_CHECKOUT_URL: 'https://pay.example' } } },
}))

const findPages = () => screen.container.queryAll(({ type }) => type === 'WebView')
const tell = (event: string) => Promise.all(findPages().map((page) => fireEvent(page, event)))

test.each([
  { os: 'android', events: ['load'], text: 'Close' },
  // Android reports a failed load as a finished one first.
  { os: 'android', events: ['load', 'error'], text: 'We couldn’t open the payment page' },
  { os: 'ios', events: ['error'], text: 'We couldn’t open the payment page' },
  { os: 'android', events: ['load', 'load', 'error'], text: /If you have paid/ },
  { os: 'android', events: ['load', 'renderProcessGone'], text: /If you have paid/ },
  { os: 'ios', events: ['load', 'contentProcessDidTerminate'], text: /If you have paid/ },
] as const)('closing the payment page claims no payment: %o', async (sample) => {
  jest.replaceProperty(Platform, 'OS', sample.os)
  const handleResult = jest.fn()
  await render(
    <CardCheckout
      publicKey="key"
      reference="ref_1"
      email="ada@example.com"
      amount={15_000}
      currency="NGN"
      onResult={handleResult}
    />,
  )

  for (const event of sample.events) await tell(event)
  expect(screen.getByText(sample.text)).toBeOnTheScreen()
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(handleResult.mock.calls).toEqual([['aborted']])
})
