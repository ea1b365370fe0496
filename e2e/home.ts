import assert from 'node:assert/strict'
import { test } from 'node:test'

import { openApp } from '../test/openApp'
import { openTab, press } from '../test/press'
import { signIn } from '../test/signIn'
import { findMember } from '../test/standIn'

const ADA = 1

type Point = { x: number; y: number }

test('savers see their own figures, or none while these are hidden', async (context) => {
  const page = await openApp(context)
  const amounts = page.getByText(/^\$[\d,.]+$/)
  await page.getByRole('button', { name: 'Sign in' }).click()
  await signIn(page)

  await page.getByText('Lagos Homes').waitFor()
  const [total, investing, wallet, ...plans] = await amounts.allInnerTexts()
  assert.deepEqual([total, investing, wallet], ['$6,375.40', '$3,925.40', '$2,450.00'])
  assert.equal(plans.length, 10)

  await page.getByRole('button', { name: 'Total Balance, hide balances' }).click()
  await page.getByRole('button', { name: 'Wallet Balance, show balances' }).waitFor()
  assert.equal(await amounts.count(), 0)

  // They stay hidden at the next start, whoever signs in.
  await page.reload()
  await signIn(page, 'bola@example.com')
  await page.getByRole('heading', { name: 'Create a plan' }).waitFor()
  await page.getByRole('button', { name: 'Total Balance, show balances' }).click()
  await amounts.first().waitFor()
  assert.deepEqual(await amounts.allInnerTexts(), ['$0.00', '$0.00', '$0.00'])
})

test('the home tab keeps its place, and goes to its top when it is pressed again', async (context) => {
  const page = await openApp(context)
  await page.getByRole('button', { name: 'Sign in' }).click()
  await signIn(page)

  const greeting = page.getByText('ada_obi')
  const heightOfGreeting = async () => Number((await greeting.boundingBox())?.y)
  await page.getByText('Lagos Homes').waitFor()
  await page.getByText('Contact Us').scrollIntoViewIfNeeded()
  const place = await heightOfGreeting()
  assert.ok(place < 0)

  const home = page.getByRole('tab', { name: 'Home' })
  await page.getByRole('tab', { name: 'Wallet' }).click()
  await home.click()
  assert.equal(await heightOfGreeting(), place)

  await home.click()
  await page.waitForFunction(
    (node) => node.getBoundingClientRect().y > 0,
    await greeting.elementHandle(),
  )
})

test('the feed scrolls from its picture, too, and is found as it was left', async (context) => {
  const page = await openApp(context)
  await press(page, 'Sign in')
  await signIn(page)
  await openTab(page, 'Feed')

  const caption = page.getByText('RECENT UPDATES')
  const picture = page.getByRole('button', { name: /^Welcome to Kova/ })
  const topOf = async (text: typeof caption) => Number((await text.boundingBox())?.y)
  await picture.hover()
  const top = await topOf(caption)
  await page.mouse.wheel(0, 200)
  await page.waitForFunction(([node, before]) => node.getBoundingClientRect().y < before, [
    await caption.elementHandle(),
    top,
  ] as const)

  await press(page, /^What a stock really is/)
  await press(page, 'Back')
  await picture.waitFor()
  assert.ok((await topOf(page.getByText('Welcome to Kova'))) < (await topOf(caption)))
})

test('who explores an asset class can read to its end, and choose by keyboard', async (context) => {
  const page = await openApp(context)
  await page.setViewportSize({ width: 375, height: 568 })
  await press(page, 'Sign in')
  await signIn(page)
  await openTab(page, 'Plans')

  // A swipe that leads nowhere leaves the page beside out of reach.
  const screen = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints })
  const portfolio = page.getByText('Your portfolio')
  await page.getByRole('tab', { name: 'Portfolio' }).waitFor()
  await touch('touchStart', { x: 200, y: 158 })
  await touch('touchMove', { x: 130, y: 158 })
  await portfolio.waitFor()
  await touch('touchMove', { x: 130, y: 159 })
  await touch('touchEnd')
  await portfolio.waitFor({ state: 'hidden' })

  // Nor does the browser scroll to one that the focus reaches before it has arrived.
  const plans = page.getByRole('tab', { name: 'Plans', exact: true }).first()
  const place = await plans.boundingBox()
  await page.getByRole('tab', { name: 'Portfolio' }).focus()
  for (const key of ['Enter', 'Tab', 'Tab']) await page.keyboard.press(key)
  await portfolio.waitFor()
  assert.deepEqual(await plans.boundingBox(), place)
  await plans.click()

  await press(page, /^Fixed Income/)

  const fact = page.getByText('Expected returns')
  const top = Number((await fact.boundingBox())?.y)
  await fact.hover()
  await page.mouse.wheel(0, 50)
  await page.waitForFunction(([node, before]) => node.getBoundingClientRect().y < before, [
    await fact.elementHandle(),
    top,
  ] as const)

  await press(page, 'Start investing')
  await page.getByLabel('Plan Name').fill('House')
  await press(page, 'Continue')
  await page.getByRole('radio', { name: '3 months' }).focus()
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Space')
  await press(page, 'Continue')
  await press(page, 'Accept & Continue')
  await press(page, 'View Plan')
  assert.equal(findMember(ADA).plans.find(({ name }) => name === 'House')?.duration, 6)
})
