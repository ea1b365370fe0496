import { act, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, send } from '@/../test/standIn'
import { pageEvents } from '@/platform/pageEvents.web'

import { keepPayment } from './bank-returns'
import { BankReturns } from './BankReturns'
import { DynamicConfirmAmount } from './DynamicConfirmAmount'

const ADA = 1
const KWAME = 3

/** Gives the name under which the bank knows the payment. */
async function begin(pounds: number) {
  const { reply } = await send({
    call: 'POST /api/v1/transaction-requests',
    body: {
      request_type: 'funding',
      wallet_type: 'bank_account',
      currency: 'GBP',
      amount: pounds,
      external_wallet: {},
    },
  })
  keepPayment(String(ADA), {
    currency: 'GBP',
    currencySymbol: '£',
    amount: pounds / 0.8,
    localAmount: pounds,
    walletType: 'bank_account',
    merchantPaymentId: reply.id,
  })
  return reply.reference as string
}

const linkOf = (paymentId: string) =>
  `https://app.kovafund.example/hooks/volume?status=COMPLETED&paymentId=${paymentId}`

async function returnFromBank(paymentId: string, userId: number) {
  const { opened } = await renderScreen(<BankReturns />, { userId })
  await act(() => pageEvents.send('app-link', linkOf(paymentId)))
  return opened
}

test('what a bank has taken is credited once, for its own request and person, even after the session', async () => {
  const paymentId = await begin(20)
  await begin(400)

  // The link has started the app.
  deviceAnswers.links = { initialUrl: async () => linkOf(paymentId) }
  expect((await renderScreen(<BankReturns />, { userId: 0 })).opened).toEqual([])
  delete deviceAnswers.links
  expect(await returnFromBank(paymentId, KWAME)).toEqual([])

  const [page] = (await renderScreen(<BankReturns />, { userId: ADA })).opened
  expect(page).toMatchObject({ name: 'DynamicConfirmAmount' })
  const { opened } = await renderScreen(DynamicConfirmAmount, page as { params: object })
  await waitFor(() => expect(opened).toHaveLength(1))
  expect(opened[0]).toMatchObject({ params: { title: 'You’ve added £20 your wallet' } })
  expect(findMember(ADA).wallet.balance).toBe(2475)

  expect(await returnFromBank(paymentId, ADA)).toEqual([])
})
