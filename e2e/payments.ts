import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { openApp } from '../test/openApp'
import { openRoute } from '../test/openRoute'
import { press } from '../test/press'
import { routeOf } from '../test/routes'
import { signIn } from '../test/signIn'
import { findMember, standIn } from '../test/standIn'

type Payment = [
  /** The last page of its flow. */
  screen: string,
  call: string,
  /** Where the user is sent when the answer got lost. */
  next: 'View wallet' | 'View plans',
  /** They make the payment. Without any it takes the PIN. */
  ...buttons: string[],
]

const REQUEST = 'POST /api/v1/transaction-requests'

const PAYMENTS: Payment[] = [
  ['SendToKovaUserPin', 'POST /api/v2/wallets/transfer/3/send-to-user', 'View wallet'],
  ['PinConfirmationBankAccount', REQUEST, 'View wallet'],
  ['PinConfirmationMomoWithdrawal', REQUEST, 'View wallet'],
  ['ConfirmAmountMOMO', REQUEST, 'View wallet', 'Add GHS 391.38'],
  ['ConfirmAmountVirtualCard', 'POST /api/v1/cards/transaction-requests', 'View wallet', 'Add $20'],
  ['GiftPlanPin', 'POST /api/v2/gifted-plans', 'View wallet'],
  ['SendToPlan', 'POST /api/v2/wallets/transfer/plan', 'View plans', 'Fund plan', "Let's go"],
  [
    'ConfirmPlanToWalletAmount',
    'POST /api/v2/user-plans/101/withdraw-to-wallet',
    'View plans',
    'Withdraw $10',
    'Accept & Continue',
  ],
  ['Review', 'POST /api/v2/challenges/register', 'View plans', 'Join challenge'],
  ['ReviewPlan', 'POST /api/v2/user-plans', 'View plans', 'Agree & Continue'],
]

async function pay(page: Page, buttons: string[]) {
  for (const button of buttons) await press(page, button)
  if (buttons.length > 0) return

  const typed = page.getByLabel('digits entered')
  await typed.waitFor()
  // After a refusal the last digit is typed anew.
  const isFull = (await typed.getAttribute('aria-label'))?.startsWith('6')
  if (isFull) await page.keyboard.press('Backspace')
  await page.keyboard.type(isFull ? '0' : '246810')
}

/** Grows with every payment and every new plan. */
function countMoves() {
  const { transactions, plans } = findMember(1)
  return transactions.length + plans.length
}

test('a payment goes out once, whether it is answered, refused and tried again, or its answer gets lost', async (context) => {
  const page = await openApp(context)
  await press(page, 'Sign in')
  await signIn(page)
  await page.getByText('Lagos Homes').waitFor()

  for (const [screen, call, next, ...buttons] of PAYMENTS) {
    // On whichever page, also one that is covered.
    const name = buttons.at(-1)
    const payer = name
      ? page.getByRole('button', { name, exact: true, includeHidden: true })
      : page.getByLabel('digits entered')
    const open = async () => {
      // Who has joined the challenge cannot join again.
      findMember(1).profile.hasPayDay = false
      await openRoute(page, ...routeOf(screen))
    }
    const moves = countMoves()

    await open()
    await pay(page, buttons)
    // The button keeps the focus, and somebody is in a hurry.
    for (let times = 0; times < 50; times++) await page.keyboard.press('Enter')
    await payer.first().waitFor({ state: 'hidden' })
    assert.equal(countMoves(), moves + 1, screen)

    await open()
    standIn.refuse(call, 'Not today')
    await pay(page, buttons)
    await page.getByText('Not today').first().waitFor()
    assert.equal(countMoves(), moves + 1, screen)

    standIn.garble(call)
    await pay(page, buttons)
    await page.getByRole('heading', { name: 'Not confirmed yet' }).waitFor()
    assert.equal(countMoves(), moves + 2, screen)
    assert.equal(await payer.count(), 0, screen)
    await press(page, next)
    await page
      .getByRole('tab', { name: next.slice(5), selected: true })
      .last()
      .waitFor()
  }

  // The balance from before would say that nothing was paid.
  await openRoute(page, ...routeOf('SendToKovaUserPin'))
  standIn.refuse('GET /api/v2/users/:id/get-wallet', 'Not now', 400, 9)
  standIn.garble('POST /api/v2/wallets/transfer/3/send-to-user')
  await pay(page, [])
  await press(page, 'View wallet')
  await page.getByText('Failed to fetch your Wallet').waitFor()
})

test('a link that arrives during a payment opens once the user has seen how that ended', async (context) => {
  const page = await openApp(context)
  await press(page, 'Sign in')
  await signIn(page)
  // Home would cover a page that opened before it.
  await page.getByText('Lagos Homes').waitFor()
  const answer = standIn.hold('POST /api/v2/wallets/transfer/plan')
  await openRoute(page, ...routeOf('SendToPlan'))
  await pay(page, ['Fund plan', "Let's go"])
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('app-attribution', { detail })), {
    deepLinkStatus: 'FOUND',
    data: { deep_link_value: '/account/notifications' },
  })
  answer()
  await press(page, 'Okay')
  await page.getByRole('heading', { name: 'Notifications' }).waitFor()
})
