import type { Page } from 'playwright-core'

/** From the sign-in screen to the signed-in app, with the password of all the server's people. */
export async function signIn(page: Page, email = 'ada@example.com') {
  // As if the user had already been offered the PIN.
  await page.evaluate(() => localStorage.setItem('securityModalClosed', 'true'))
  await page.getByLabel('Email Address').fill(email)
  await page.getByLabel('Password', { exact: true }).fill('Passw0rd!')
  await page.getByRole('button', { name: 'Sign In', exact: true }).click()

  // Her number is not confirmed, so she is asked each time.
  if (email === 'bola@example.com') {
    const question = page.getByRole('heading', { name: 'Is this still your number?' })
    await question.waitFor()
    // Escape is heard once the sheet has the focus.
    await page.locator('[role=dialog] :focus').waitFor()
    await page.keyboard.press('Escape')
    await question.waitFor({ state: 'hidden' })
  }
}
