import assert from 'node:assert/strict'

import dayjs from 'dayjs'
import type { Page } from 'playwright-core'

import { walletStatsOf } from '../server/rules/money'
import { keptPlans } from '../server/rules/plans'
import { openTab } from './press'
import { findMember } from './standIn'

/** Compares what the tabs show somebody with what the server holds: balances, plans, latest transactions. */
export async function checkFigures(page: Page, userId: number) {
  const member = findMember(userId)
  const { totalBalance, investmentBalance } = walletStatsOf(member)
  const wallet = `Wallet Balance ${dollars(member.wallet.balance)}`

  await openTab(page, 'Home')
  await waitForTexts(page, [
    `Total Balance ${dollars(totalBalance)}`,
    `Investing Balance ${dollars(investmentBalance)}`,
    wallet,
    ...keptPlans(member)
      .slice(0, 5)
      .map(({ name, currentBalance }) => `"${name} ${dollars(currentBalance)}`),
  ])

  await openTab(page, 'Wallet')
  // The first of the two pages behind it.
  await page.getByRole('tab', { name: 'Wallet' }).first().click()
  await waitForTexts(page, [
    wallet,
    ...member.transactions
      .slice(0, 3)
      .map(
        ({ description, createdAt, amount }) =>
          `${description} ${dayjs(createdAt).format('MMM DD, YYYY')} ${dollars(amount)}"`,
      ),
  ])
}

const dollars = (amount: number | string) =>
  `$${Number(amount).toLocaleString('en', { minimumFractionDigits: 2 })}`

/** Of the tab that is open: the others stay in the page, hidden from everybody. */
async function waitForTexts(page: Page, texts: string[]) {
  for (let tries = 0; ; tries += 1) {
    const tree = await page.locator('body').ariaSnapshot()
    const shown = tree.replace(/\n- text:/g, '').replace(/ [-+] \$/g, ' $')
    const missing = texts.filter((text) => !shown.includes(text))
    if (missing.length === 0) return
    assert.ok(tries < 300, `The server has ${missing.join(', ')}, the screen ${tree}`)
    await page.waitForTimeout(100)
  }
}
