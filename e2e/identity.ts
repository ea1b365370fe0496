import assert from 'node:assert/strict'
import { test } from 'node:test'

import type { Page } from 'playwright-core'

import { allowCamera, openApp } from '../test/openApp'
import { openRoute } from '../test/openRoute'
import { press } from '../test/press'
import { signIn } from '../test/signIn'
import { standIn } from '../test/standIn'

/** The shutter works once the browser has opened the camera. */
async function takePhoto(page: Page) {
  await page.waitForFunction(() => document.querySelector('video')?.videoWidth)
  await press(page, 'Take photo')
  await press(page, 'Use photo')
}

test('a newcomer proves who they are, with a refused camera and a refused document on the way', async (context) => {
  const page = await openApp(context)
  const sent: [path: string, bytes: number][] = []
  page.on('request', (request) => {
    const { pathname } = new URL(request.url())
    if (request.method() === 'POST' && pathname.includes('/identities')) {
      sent.push([pathname, request.postDataBuffer()?.length ?? 0])
    }
  })
  await press(page, 'Sign in')
  await signIn(page, 'bola@example.com')
  await page.getByLabel('Feed').first().waitFor()
  await openRoute(page, 'App', { screen: 'AppStack', params: { screen: 'IDStack' } })
  await press(page, /^ID Document/)
  await press(page, 'Nigeria')
  await allowCamera(page, false)
  await press(page, 'International Passport')
  await page.getByLabel('Enter ID Number').fill('MANUAL1')

  await press(page, 'Continue')
  await press(page, 'Take photo of ID')
  await allowCamera(page, true)
  await press(page, 'OK')
  // Back from the settings, the app asks again.
  await page.waitForFunction(() => deviceLog.at(-1)?.call === 'check')
  await press(page, 'Take photo of ID')
  await takePhoto(page)
  await press(page, 'Looks Good')
  await press(page, 'Take photo')
  await takePhoto(page)
  assert.equal(sent.length, 0, 'Sent before the selfie was accepted')

  await press(page, 'Looks Good')
  await press(page, 'Yes, send ID manually')
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Choose from library')
  // 12 megapixels.
  const picture = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 4000, height: 3000 })
    canvas.getContext('2d')?.fillRect(0, 0, 4000, 3000)
    return canvas.toDataURL('image/png').split(',')[1] ?? ''
  })
  const buffer = Buffer.from(picture, 'base64')
  await (await chooser).setFiles({ name: 'passport.png', mimeType: 'image/png', buffer })
  await page.getByRole('heading', { name: 'ID photo' }).waitFor()
  standIn.garble('POST /api/v1/identities/manual')
  await press(page, 'Looks Good')
  await page.getByText('ID document uploaded').waitFor()
  assert.deepEqual(
    sent.map(([path, bytes]) => [path, bytes < 100_000]),
    [
      ['/api/v1/identities', true],
      ['/api/v1/identities/manual', true],
    ],
  )
})
