import { act, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'

import { LoadingScreen } from './LoadingScreen'

const CALL = 'POST /api/v1/cards/transaction-requests'
const params = {
  id: 'card_1',
  amount: 50,
  processingFee: 1.5,
  virtualCardBalance: 120.5,
  walletBalance: 2450,
}

test.each<[string, () => void, string, number]>([
  ['made', () => {}, 'VirtualCardMessageScreen', 170.5],
  ['refused', () => standIn.refuse(CALL, 'Not today'), 'ConfirmAmountVirtualCard', 120.5],
])('a payment into the card that is %s leads on once', async (_, prepare, next, balance) => {
  prepare()
  const answer = standIn.holdAnswer(CALL)
  const { opened } = await renderScreen(LoadingScreen, { params })
  expect(screen.getByText(/Kindly hold/)).toBeOnTheScreen()
  expect(opened).toEqual([])

  await act(async () => answer())
  await waitFor(() => expect(opened).toMatchObject([{ name: next }]))
  expect(findMember(1).card?.balance).toBe(balance)
})
