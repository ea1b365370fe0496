import assert from 'node:assert/strict'
import type { TestContext } from 'node:test'

import type { Page } from 'playwright-core'

import { openApp } from './openApp'
import { openRoute } from './openRoute'
import { signedInRoutes, signedOutRoutes } from './routes'
import { signIn } from './signIn'

/** What a figure or a text that is missing looks like. */
const LEFTOVERS = /NaN|undefined|\[object Object\]|Infinity|Invalid Date/

const SIGN_IN = ['App', { screen: 'AuthStack', params: { screen: 'Login' } }] as const
const HOME = ['App', { screen: 'AppStack', params: { screen: 'Home' } }] as const

type Size = { width: number; height: number }

/** Opens every screen, also those that nothing leads to, and collects what is wrong with them. */
export async function visitScreens(
  context: TestContext,
  size: Size,
  check: (page: Page) => Promise<void>,
) {
  const page = await openApp(context)
  await page.setViewportSize(size)

  /** From the first screen on, as on a new phone. */
  const start = async () => {
    await page.evaluate(() => localStorage.clear())
    await page.reload()
    await page.addStyleTag({
      content: '* { animation: none !important; transition: none !important }',
    })
    await page.getByRole('button', { name: 'Sign in' }).waitFor()
  }

  const problems: string[] = []
  const visit = async (routes: typeof signedInRoutes, home: (typeof signedInRoutes)[number]) => {
    for (const [name, params] of routes) {
      // Takes away the last screen, and the sheet that it may have opened.
      await openRoute(page, ...home)
      await openRoute(page, name, params)
      const problem = await look(page, size, check)
      if (problem) problems.push(`${name} ${JSON.stringify(params)?.slice(0, 150)}: ${problem}`)
    }
  }

  await start()
  await visit(signedOutRoutes, SIGN_IN)
  await start()
  await page.getByRole('button', { name: 'Sign in' }).click()
  await signIn(page)
  await page.getByText('Lagos Homes').waitFor()
  await visit(signedInRoutes, HOME)
  assert.deepEqual(problems, [])
}

async function look(page: Page, { width }: Size, check: (page: Page) => Promise<void>) {
  try {
    await page.waitForFunction(
      () => document.body.innerText.trim() || document.querySelector('iframe, video, img'),
    )
    await page
      .getByLabel('Loading')
      .first()
      .waitFor({ state: 'hidden', timeout: 1000 })
      // Some pages wait for something that does not come here.
      .catch(() => {})
    assert.doesNotMatch(await page.locator('body').innerText(), LEFTOVERS)
    const needed = await page.evaluate(() => document.documentElement.scrollWidth)
    assert.ok(needed <= width, `It is ${needed} wide`)
    await check(page)
  } catch (error) {
    return String(error)
  }
}
