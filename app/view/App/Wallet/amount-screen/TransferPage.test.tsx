import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import { queryClient } from '@/api/cache/query-client'

import { TransferPage } from './TransferPage'

const FUNDING = { fundingMethod: 'Your Debit card', walletType: 'card', maxAmount: 75_000 }
const WITHDRAWAL = { withdrawalMethod: 'Bank account', walletType: 'bank_account' }

async function open(params: object) {
  const onNext = jest.fn()
  const naira = { headerText: '', currency: 'NGN', currencySymbol: '₦', useOnlyBaseCurrency: false }
  await renderScreen(TransferPage, { params: { ...naira, ...params, onNext } })
  return onNext
}

// Ada has $2,450.00. A dollar is bought for ₦1,500 and sold for ₦1,460, and ₦50 is the bank's fee.
test.each([
  [FUNDING, 'NGN', '75001', 'There’s a funding limit of ₦75,000', []],
  [FUNDING, 'USD', '50.01', 'There’s a funding limit of ₦75,000', []],
  [FUNDING, 'NGN', '75000', undefined, [[50, 75_000]]],
  [FUNDING, 'USD', '12.345', undefined, [[12.35, 18_525]]],
  // The card is charged the typed sum, and no ₦19,995 for $13.33.
  [FUNDING, 'NGN', '20000', undefined, [[20_000 / 1500, 20_000]]],
  [{ ...FUNDING, maxAmount: 0 }, 'NGN', '15000', undefined, [[10, 15_000]]],
  // Not a cent.
  [FUNDING, 'NGN', '6', undefined, []],
  [WITHDRAWAL, 'USD', '2449.98', 'Insufficient funds in wallet', []],
  [WITHDRAWAL, 'USD', '2449.97', undefined, [[2449.97, 3_576_956.2]]],
  [{ ...WITHDRAWAL, maxAmount: 100 }, 'USD', '9999', 'There’s a withdrawal limit of ₦100', []],
])('%p: %s %s', async (params, currency, typed, message, passedOn) => {
  const onNext = await open(params)
  await screen.findByLabelText('Amount in NGN')
  if (currency === 'USD') await fireEvent.press(screen.getByLabelText('Enter the amount in USD'))
  await fireEvent.changeText(screen.getByLabelText(`Amount in ${currency}`), typed)
  await fireEvent.press(screen.getByRole('button', { name: /^(Add|Withdraw) ₦/ }))

  expect(screen.queryByRole('alert')?.props.children).toBe(message)
  expect(onNext.mock.calls).toEqual(passedOn)
})

test('without a rate nothing can be typed, until a retry brings it', async () => {
  standIn.refuse('GET /api/v1/config', 'No rates today')
  await open(FUNDING)
  await fireEvent.press(await screen.findByRole('button', { name: 'Tap to retry' }))
  expect(await screen.findByLabelText('Amount in NGN')).toBeOnTheScreen()
})

test('what was typed is worth what the latest rate says, also after a time without one', async () => {
  const onNext = await open(WITHDRAWAL)
  await fireEvent.changeText(await screen.findByLabelText('Amount in NGN'), '14600')
  const withdraw = screen.getByRole('button', { name: 'Withdraw ₦14,600' })

  for (const rates of [[], [{ symbol: 'ngn', buy_rate: 1500, sell_rate: 1300 }]]) {
    standIn.answer('GET /api/v1/config?entity=currency', rates)
    await act(() => queryClient.refetchQueries())
    await fireEvent.press(withdraw)
  }
  expect(onNext.mock.calls).toEqual([[11.23, 14_600]])
})

test('paying by bank hands on what the bank must know', async () => {
  const onNext = await open({
    fundingMethod: 'Your bank account',
    walletType: 'bank_account',
    currency: 'GBP',
    currencySymbol: '£',
  })
  await fireEvent.changeText(await screen.findByLabelText('Amount in GBP'), '80')
  await fireEvent.press(screen.getByRole('button', { name: 'Add £80' }))
  await waitFor(() =>
    expect(onNext).toHaveBeenCalledWith(100, 80, {
      merchantPaymentId: expect.any(String),
      metaData: { buyRate: 0.8, reference: expect.any(String) },
    }),
  )
})
