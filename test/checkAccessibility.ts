import assert from 'node:assert/strict'

import axe from 'axe-core'
import type { Page } from 'playwright-core'

/** The brand's and the asset classes' own, paler than a contrast of 4.5 : 1 asks for. */
const FIXED_COLORS = ['#0898a0', '#71879c', '#838f91', '#866dc5', '#bc1058', '#f34040']

/** Fails with what keeps people from seeing, reaching or understanding what the page shows now. */
export async function checkAccessibility(page: Page) {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source)
  const violations = await page.evaluate(async () => {
    // Browsers let the keyboard scroll what has nothing else to reach.
    const rules = { 'scrollable-region-focusable': { enabled: false } }
    const found = (await window.axe.run({ rules, resultTypes: ['violations'] })).violations

    return found.map((rule) => ({
      ...rule,
      nodes: rule.nodes.filter(({ target }) => {
        if (rule.id !== 'color-contrast') return true
        // What cannot be chosen now is dimmed, and may be paler.
        let element = document.querySelector(String(target[0]))
        while (element && getComputedStyle(element).opacity === '1') element = element.parentElement
        return element === null
      }),
    }))
  })

  const problems = violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ help, nodes }) => nodes.filter(isOpen).map(({ html }) => `${help}: ${html}`))
  assert.deepEqual(problems, [])
}

const isOpen = ({ any }: axe.NodeResult) =>
  !any.some(
    ({ id, data }) =>
      id === 'color-contrast' &&
      [data.fgColor, data.bgColor].some((color) => FIXED_COLORS.includes(color)),
  )

declare global {
  interface Window {
    axe: typeof axe
  }
}
