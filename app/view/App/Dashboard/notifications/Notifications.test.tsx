import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'
import type { ServerNotification } from '@/api/types/content'

import { Notifications } from './Notifications'

const inbox = () => findMember(1).notifications
const unread = () => inbox().filter(({ status }) => status === 'unread')

/** Unit tests have no window, so the list cannot tell by itself what is in view. */
async function see(...items: ServerNotification[]) {
  const [list] = screen.container.queryAll(({ props }) => Boolean(props.onViewableItemsChanged))
  await act(() =>
    list?.props.onViewableItemsChanged({ viewableItems: items.map((item) => ({ item })) }),
  )
}

test('only what was seen is marked as read', async () => {
  await renderScreen(<Notifications />)
  await screen.findAllByRole('button', { name: 'View' })
  const [first, second, ...others] = structuredClone(unread())
  if (!first || !second) throw new Error('There is nothing to read')
  expect(unread()).toHaveLength(others.length + 2)

  await see(first)
  await see(first, second)
  await waitFor(() => expect(unread()).toEqual(others))
})

test.each([
  [{ targetType: 'UserPlan', targetId: 109 }, 'PlanDetails', { planId: 109, canGoBack: true }],
  [{ targetType: 'Feed', targetId: 1 }, 'SingleFeed', { id: '1' }],
  [{ targetType: 'Feed', targetUrl: 'https://x.y' }, 'ExternalLinks', { uri: 'https://x.y' }],
  [{ targetType: 'ExchangeRate' }, 'WalletScreen', {}],
  [{ targetType: 'Wallet' }, 'WalletScreen', {}],
  [{ targetType: 'Transaction', targetId: 7 }, 'TransactionDetails', { transactionId: 7 }],
  [{ targetType: 'GiftPlan', targetId: 501 }, 'AcceptDeclineStack', { planId: 501 }],
] as const)('%o leads to %s', async (target, name, params) => {
  findMember(1).notifications = inbox()
    .slice(0, 1)
    .map((entry) => ({ ...entry, ...target }))
  const { opened } = await renderScreen(<Notifications />)
  await fireEvent.press(await screen.findByRole('button', { name: 'View' }))
  await waitFor(() => expect(opened).toMatchObject([{ name, params }]))
})

test('a plan that was deleted stays closed', async () => {
  const plan = findMember(1).plans.find(({ id }) => id === 109)
  if (plan) plan.isArchived = true
  findMember(1).notifications = inbox().filter(({ targetId }) => targetId === 109)
  const { opened } = await renderScreen(<Notifications />)
  await fireEvent.press(await screen.findByRole('button', { name: 'View' }))
  expect(await screen.findByText(/it has been deleted/)).toBeOnTheScreen()
  expect(opened).toEqual([])
})

test('an inbox that fails to load is not called empty', async () => {
  findMember(1).notifications = []
  standIn.refuse('GET /api/v2/notifications', 'Not now')
  await renderScreen(<Notifications />)
  await screen.findByText('Failed to fetch notifications')
  expect(screen.queryByText(/will appear here/)).toBeNull()
  await fireEvent.press(screen.getByRole('button', { name: 'Tap to retry' }))
  expect(await screen.findByText(/will appear here/)).toBeOnTheScreen()
})
