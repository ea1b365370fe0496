import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'

import { TransferPage } from './TransferPage'

const findButton = (disabled: boolean) =>
  screen.findByRole('button', { name: 'Add Money', disabled })

test('what was typed before the rate came is converted, reported in whole cents and passed on', async () => {
  const release = standIn.hold('GET /api/v2/transactions/exchange-rate')
  // React would take what it returns for a clean-up.
  const handleValues = jest.fn(() => true)
  const handleSubmit = jest.fn()
  await renderScreen(
    <TransferPage hasNairaField getFieldValues={handleValues} formSubmit={handleSubmit} />,
  )

  await fireEvent.changeText(screen.getByLabelText('Amount in USD'), '2.345')
  expect(handleValues).toHaveBeenLastCalledWith({ nairaValue: '0.00', dollarValue: '2.35' })
  await findButton(true)
  release()
  await findButton(false)
  expect(handleValues).toHaveBeenLastCalledWith({ nairaValue: '3517.50', dollarValue: '2.35' })

  await fireEvent.press(screen.getByRole('button', { name: 'Why this rate?' }))
  await fireEvent.press(screen.getByRole('button', { name: 'Accept & Continue' }))
  await waitFor(() => expect(handleSubmit).toHaveBeenCalledTimes(1))
})

test('a card’s fee is asked for first, and without it nothing opens', async () => {
  const navigate = jest.fn()
  await renderScreen(
    <TransferPage navigation={{ navigate }} params={{ prevPage: 'CardPayment' }} />,
  )
  await fireEvent.changeText(await screen.findByLabelText('Amount in USD'), '100')

  standIn.refuse('GET /api/v2/transactions/processing-fee', 'No fees today')
  await fireEvent.press(await findButton(false))
  await findButton(false)
  expect(navigate).not.toHaveBeenCalled()

  await fireEvent.press(await findButton(false))
  await waitFor(() =>
    expect(navigate).toHaveBeenCalledWith(
      'ConfirmAmount',
      expect.objectContaining({ dollarValue: '100.00', prevPage: 'CardPayment' }),
    ),
  )
})
