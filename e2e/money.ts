import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { checkFigures } from '../test/checkFigures'
import { openApp } from '../test/openApp'
import { openTab, press } from '../test/press'
import { signIn } from '../test/signIn'
import { findMember } from '../test/standIn'

const ADA = 1
const BOLA = 2

async function typePin(page: Page) {
  await page.getByLabel('0 of 6 digits entered').waitFor()
  await page.keyboard.type('246810')
}

const balanceOf = (id: number) => findMember(id).wallet.balance

test('money is withdrawn and given away once, to the cent, and accepted by whom it was for', async (context) => {
  const page = await openApp(context)
  await press(page, 'Sign in')
  await signIn(page)
  await checkFigures(page, ADA)

  // To a bank, in naira.
  const start = balanceOf(ADA)
  await press(page, 'Withdraw')
  await page.getByText(/Naira/).first().click()
  await page.getByText('Accept & Continue').click()
  await page.getByText('Withdraw to Bank Account').click()
  await press(page, 'Continue')
  await page
    .getByText(/0123456789/)
    .first()
    .click()
  await page.getByRole('textbox').last().pressSequentially('14600')
  await press(page, /^Withdraw ₦/)
  await press(page, /^Send/)
  await press(page, "Let's go!")
  await page.getByText('I have an emergency').click()
  // The pad's lowest key appears on the same spot.
  await page.getByRole('button', { name: 'Next' }).dblclick({ delay: 150 })
  await typePin(page)
  await press(page, 'View wallet')
  const afterWithdrawal = balanceOf(ADA)
  assert.ok(start - afterWithdrawal >= 10 && start - afterWithdrawal < 12)
  await checkFigures(page, ADA)

  // A gift to another member.
  await openTab(page, 'Plans')
  await page.getByText('Others', { exact: true }).click()
  await page.getByText('Gift a plan').click()
  await press(page, 'Get started')
  await page.getByLabel('Email or Username').fill('BOLA@example.com')
  await press(page, 'Continue')
  await page.getByLabel('Plan Name').fill('Birthday')
  await press(page, 'Continue')
  await press(page, /^Stocks/)
  await page.getByLabel('Amount in USD').pressSequentially('25')
  await press(page, 'Add to plan')
  await press(page, "Let's go!")
  await typePin(page)
  await page.getByText(/You've sent/).waitFor()
  assert.equal(afterWithdrawal - balanceOf(ADA), 25)

  // Back leads to no PIN and no amount.
  await page.goBack()
  await checkFigures(page, ADA)

  await openTab(page, 'More')
  await press(page, 'Log Out')
  await press(page, 'Yes, log out')
  await signIn(page, 'bola@example.com')
  await press(page, /^Notifications/)
  await press(page, 'View')
  await press(page, 'Accept')
  await press(page, 'Close')
  await press(page, 'Back')
  await checkFigures(page, BOLA)
})
