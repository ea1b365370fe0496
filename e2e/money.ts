import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { openApp } from '../test/openApp'
import { signIn } from '../test/signIn'
import { findMember } from '../test/standIn'

const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .last()
    .click()

async function typePin(page: Page) {
  await page.getByRole('button', { name: '0', exact: true }).waitFor()
  await page.keyboard.type('246810')
}

const balanceOf = (id: number) => findMember(id).wallet.balance

/** What the wallet tab shows, against what the server holds. */
async function checkWallet(page: Page) {
  const balance = balanceOf(1).toLocaleString('en', { minimumFractionDigits: 2 })
  await page.getByRole('tab', { name: 'Wallet' }).last().click()
  await page.getByText(`$${balance}`).first().waitFor()
}

test('money is withdrawn, sent and given away once, to the person and the cent', async (context) => {
  const page = await openApp(context)
  await page.getByRole('button', { name: 'Sign in' }).click()
  await signIn(page)
  await checkWallet(page)

  // To a bank, in naira.
  const start = balanceOf(1)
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
  await press(page, 'Next')
  await typePin(page)
  await press(page, 'View wallet')
  const afterWithdrawal = balanceOf(1)
  assert.ok(start - afterWithdrawal >= 10 && start - afterWithdrawal < 12)
  await checkWallet(page)

  // A gift to another member.
  await page.getByRole('tab', { name: 'Plans' }).last().click()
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
  assert.equal(afterWithdrawal - balanceOf(1), 25)

  // Back leads to no PIN and no amount.
  await page.goBack()
  await checkWallet(page)
})
