import assert from 'node:assert/strict'
import { test } from 'node:test'

import { openApp } from '../test/openApp'
import { openTab, press } from '../test/press'
import { signIn } from '../test/signIn'
import { findMember, standIn } from '../test/standIn'

test('a switch in a row that can be pressed turns once', async (context) => {
  const page = await openApp(context)
  await press(page, 'Sign in')
  await signIn(page)
  await openTab(page, 'More')
  await page.getByRole('switch', { name: /Face ID/ }).click()
  await page.getByRole('switch', { name: /Face ID/, checked: true }).waitFor()
  const events = await page.evaluate(() =>
    deviceLog.filter(
      ({ module, args }) => module === 'firebaseEvents' && args[0] === 'set_biometric_login',
    ),
  )
  assert.equal(events.length, 1)
})

test('an address is changed although the answer gets lost, and the next person deletes their account', async (context) => {
  const page = await openApp(context)
  await press(page, 'Sign in')
  await signIn(page)
  await openTab(page, 'More')
  await press(page, /Edit Profile/)
  await press(page, /^Email Address/)
  await press(page, 'Change Email Address')
  await page.getByLabel('Code', { exact: true }).fill('123456')
  await page.getByLabel('New Email Address', { exact: true }).fill('new@example.com')
  await page.getByLabel('Confirm New Email Address').fill('new@example.com')
  await page.getByLabel('Kova Password').fill('Passw0rd!')
  standIn.garble('POST /api/v2/users/1/change-email')
  await press(page, 'Next')
  await page.getByRole('heading', { name: 'Email Address Updated' }).waitFor()

  // Not to the filled form.
  await page.goBack()
  await page.getByText('n*w@*******.com').waitFor()
  await press(page, 'Back')
  await press(page, 'Log Out')
  await press(page, 'Yes, log out')
  await signIn(page, 'bola@example.com')
  await openTab(page, 'More')
  await press(page, 'Close')
  await page.getByText('Bola Ade').waitFor()

  await press(page, 'Delete Account')
  const offer = page.getByRole('button', { name: 'Delete my account' })
  await offer.waitFor()
  await press(page, 'Back')
  const { wallet } = findMember(2)
  wallet.balance = 500
  await press(page, 'Delete Account')
  await page.getByText('a total balance of $500').waitFor()
  await press(page, 'Back')
  wallet.balance = 0
  await press(page, 'Delete Account')
  await offer.click()
  await page.getByLabel('Password', { exact: true }).fill('Passw0rd!')
  await press(page, 'Delete Account')
  await page.getByRole('heading', { name: 'Your account has been deleted' }).waitFor()
  const left = await page.evaluate(() => JSON.stringify(localStorage))
  assert.doesNotMatch(left, /bola|ada/i)
})
