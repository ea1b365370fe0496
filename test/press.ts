import type { Page } from 'playwright-core'

/**
 * A text must be the button's whole name. Of several the last counts: it stands on the newest screen.
 * Waits for one that is busy, which would ignore the press.
 */
export const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .and(page.locator(':not([aria-busy="true"])'))
    .last()
    .click()

export const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).last().click()
