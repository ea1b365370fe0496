import type { Page } from 'playwright-core'

/** From the sign-in screen to the signed-in app, with the password of all the server's people. */
export async function signIn(page: Page, email = 'ada@example.com') {
  await page.getByLabel('Email Address').fill(email)
  await page.getByLabel('Password', { exact: true }).fill('Passw0rd!')
  await page.getByRole('button', { name: 'Sign In', exact: true }).click()
}
