import { fireEvent, render, screen } from '@testing-library/react-native'

import { ExchangeRateButton } from '@/components/transfer-summary/ExchangeRateButton'

const RATE = { buyRate: 131.5, sellRate: 128 }

test.each([
  [RATE, 'funding', '$ = Ksh131.5'],
  [RATE, 'withdrawal', '$ = Ksh128'],
  // Nothing to explain, or not loaded yet.
  [{ buyRate: 1, sellRate: 1 }, 'funding', undefined],
  [{}, 'funding', undefined],
])('at %j a %s shows %s', async (rate, transactionType, text) => {
  await render(
    <ExchangeRateButton
      rate={rate}
      transactionType={transactionType}
      currency="KES"
      currencySymbol="Ksh"
    />,
  )
  expect(screen.queryByText(/^\$ =/)?.props.children).toBe(text)
})

test('the sheet closes by its button', async () => {
  await render(<ExchangeRateButton rate={RATE} currency="KES" currencySymbol="Ksh" />)
  await fireEvent.press(screen.getByRole('button', { name: 'Why this rate?' }))
  expect(screen.getByText(/we round up your funding figures/)).toBeOnTheScreen()

  await fireEvent.press(screen.getByRole('button', { name: 'Accept & Continue' }))
  expect(screen.queryByText('About Exchange Rates')).toBeNull()
})
