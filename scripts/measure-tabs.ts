// Part of `npm run measure`: how long the exported app takes to open each tab on a slow phone.
import { openApp } from '../test/openApp'
import { signIn } from '../test/signIn'

const RUNS = 5
const SLOWED = 4
/** Until a page has all that it asks the server for, and has drawn it. */
const LOADING = 2000

void measure()

async function measure() {
  const times: Record<string, number[]> = {}
  for (let run = 0; run < RUNS; run++) await openTabs(times)

  console.log(`Milliseconds from a tab's press to its page, the processor slowed ${SLOWED} times`)
  console.table(
    Object.fromEntries(
      // Whatever else the machine does can only make a run longer.
      Object.entries(times).map(([tab, runs]) => [tab, Math.round(Math.min(...runs))]),
    ),
  )
}

/** Opens each tab for the first time, and then goes back home. */
async function openTabs(times: Record<string, number[]>) {
  const cleanUps: (() => unknown)[] = []
  const page = await openApp({ after: (cleanUp) => cleanUps.push(cleanUp) })
  await page.getByRole('button', { name: 'Sign in' }).click()
  await signIn(page)
  await page.waitForTimeout(LOADING)
  const debug = await page.context().newCDPSession(page)
  await debug.send('Emulation.setCPUThrottlingRate', { rate: SLOWED })

  for (const name of ['Plans', 'Wallet', 'Feed', 'More', 'Home']) {
    const time = await page.getByRole('tab', { name }).evaluate(async (tab) => {
      const start = performance.now()
      tab.dispatchEvent(new MouseEvent('click', { bubbles: true }))
      // The timer runs once the next frame is drawn.
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)))
      return performance.now() - start
    })
    times[name] = [...(times[name] ?? []), time]
    await page.waitForTimeout(LOADING)
  }
  for (const cleanUp of cleanUps) await cleanUp()
}
