import { test } from 'node:test'

import { openApp } from '../test/openApp'
import { press } from '../test/press'

test('Enter signs in where the browser is older, and lets no page store anything', async (context) => {
  const page = await openApp(context)
  await page.addInitScript(() => {
    // Safari has it since 17.4.
    delete (Element.prototype as Partial<Element>).checkVisibility
    Storage.prototype.getItem = () => {
      throw new DOMException('The operation is insecure.', 'SecurityError')
    }
  })
  await page.reload()

  await press(page, 'Sign in')
  await page.getByLabel('Email Address').fill('ada@example.com')
  await page.getByLabel('Password', { exact: true }).fill('Passw0rd!')
  await page.keyboard.press('Enter')
  await page.getByText('$6,375.40').first().waitFor()
})
