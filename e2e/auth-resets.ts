import { test } from 'node:test'

import { openApp } from '../test/openApp'
import { press as pressButton } from '../test/press'
import { signIn } from '../test/signIn'

test('a forgotten password gives way to a new one, with a code from the mailbox', async (context) => {
  const page = await openApp(context)
  const press = (name: string) => pressButton(page, name)
  const fill = (label: string, text: string) =>
    page.getByLabel(label, { exact: true }).last().fill(text)

  await press('Sign in')
  await fill('Email Address', 'ada@example.com')
  await press('I forgot my password')
  await press('Submit email')
  const code = page.getByRole('textbox', { name: 'Code' })
  await code.waitFor()
  // A long press that finds nothing to paste. The boxes lie above their input.
  await code.click({ delay: 700, force: true })
  await page.keyboard.type('654321')
  await page.getByText('Invalid token provided').waitFor()
  await page.keyboard.type('123456')

  await page.getByText('Create a new password.').waitFor()
  await fill('Password', 'Sesame-Street')
  await fill('Confirm password', 'Sesame-Street')
  await press('Reset Password')
  await page.getByText('Well done, Ada').waitFor()
  await press('Okay')

  await fill('Password', 'Sesame-Street')
  await press('Sign In')
  await page.getByText('$6,375.40').waitFor()
})

test('a forgotten PIN gives way to a new one, with the password', async (context) => {
  const page = await openApp(context)
  const press = (name: string) => pressButton(page, name)
  const typePin = async () => {
    for (const digit of '135790') await press(digit)
  }

  await press('Sign in')
  await signIn(page)
  await page.getByText('$6,375.40').waitFor()
  await page.evaluate(() => localStorage.setItem('loginOption', 'pin'))
  // A phone's keychain outlives the app, the browser's does not.
  await page.addInitScript(`deviceAnswers = {
    keychain: { get: async () => ({ username: 'sessionToken', password: 'sess_1_1' }) },
  }`)
  await page.reload()

  await press('Forgot PIN?')
  await page.getByLabel('Password', { exact: true }).fill('Passw0rd!')
  await press('Reset PIN')
  await page.getByText('Create a 6-digit PIN').waitFor()
  await typePin()
  await page.getByText('Confirm 6-digit PIN').waitFor()
  await typePin()
  await page.getByText("You've reset your PIN").waitFor()
  await press('Okay')

  await page.getByText('Enter your PIN to sign in').waitFor()
  await typePin()
  await page.getByText('$6,375.40').waitFor()
})
