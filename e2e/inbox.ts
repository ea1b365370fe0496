import assert from 'node:assert/strict'
import { test } from 'node:test'

import { openApp } from '../test/openApp'
import { signIn } from '../test/signIn'
import { findMember, standIn } from '../test/standIn'

test('the inbox marks only what was seen, and opens nothing after it was left', async (context) => {
  const page = await openApp(context)
  const ada = findMember(1)
  const [first] = ada.notifications
  assert.ok(first)
  ada.notifications = Array.from({ length: 500 }, (_, index) => ({
    ...first,
    id: 9000 - index,
    targetType: 'UserPlan' as const,
    targetId: 109,
    status: 'unread' as const,
    createdAt: new Date(Date.now() - index * 60_000).toISOString(),
  }))
  const countRead = () => ada.notifications.filter(({ status }) => status === 'read').length
  const view = page.getByRole('button', { name: 'View', exact: true }).first()
  const bell = page.getByRole('button', { name: /^Notifications/ })

  await page.getByRole('button', { name: 'Sign in' }).click()
  await signIn(page)
  await bell.click()
  const marked = page.waitForResponse((reply) => reply.request().method() === 'PUT')
  await view.waitFor()
  await marked
  assert.ok(countRead() <= 4)

  const release = standIn.hold('GET /api/v2/user-plans/:id')
  await view.click()
  await page.getByRole('button', { name: 'Back' }).click()
  const answered = page.waitForResponse((reply) => reply.url().includes('/user-plans/109'))
  release()
  await answered
  await bell.click()
  await view.click()
  await page.getByText('Plan Matured & Closed').waitFor()
})
