import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'
import { queryClient } from '@/api/cache/query-client'
import { useGetMaturedPlan } from '@/services/settings-store'

import { DashboardContainer } from './DashboardContainer'

/** The page's refresh control is not drawn here. */
async function pullDown() {
  const [page] = screen.container.queryAll(({ props }) => Boolean(props.refreshControl))
  await act(() => page?.props.refreshControl.props.onRefresh())
}

test('what fails to load, or to load anew, says so and comes back', async () => {
  standIn.refuse('GET /api/v2/auth/stats', 'Try again later')
  standIn.refuse('GET /api/v2/user-plans', 'Try again later')
  await renderScreen(<DashboardContainer />)

  // The total and what is invested, but not the wallet.
  expect(await screen.findAllByText('Failed to fetch balance')).toHaveLength(2)
  expect(screen.getByText('$2,450.00')).toBeOnTheScreen()
  expect(await screen.findByText("We couldn't fetch your plans")).toBeOnTheScreen()

  await pullDown()
  expect(await screen.findByText('$6,375.40')).toBeOnTheScreen()
  expect(await screen.findByText('Lagos Homes')).toBeOnTheScreen()

  standIn.refuse('GET /api/v2/auth/stats', 'Try again later')
  await pullDown()
  expect(await screen.findAllByText('Failed to fetch balance')).toHaveLength(2)
  expect(screen.queryByText('$6,375.40')).toBeNull()
})

test('home opens, whatever the records of its user lack', async () => {
  const { profile, plans } = findMember(1)
  const answers = {
    'auth/profile': { ...profile, phone: null, phoneCountryCode: null, account: null },
    'user-plans': {
      data: plans.map((plan) => ({ ...plan, planType: null, currentBalance: null, returns: null })),
      meta: { total: plans.length, offset: 0, limit: 10 },
    },
    'asset-classes': { data: [{ id: 1 }] },
    'goal-plans': { data: [{ id: 1 }] },
    'investment-profiles': null,
  }
  for (const [call, body] of Object.entries(answers)) standIn.answer(`GET /api/v2/${call}`, body)

  const { store } = await renderScreen(<DashboardContainer />)
  expect(await screen.findByRole('button', { name: 'Lagos Homes -' })).toBeOnTheScreen()
  await waitFor(() => expect(store.getState().plan.assetClasses).toHaveLength(1))
  expect(store.getState().notification.notifType).not.toBe('error')
})

test('a new saver is asked to begin', async () => {
  const { opened } = await renderScreen(<DashboardContainer />, { userId: 2 })
  expect(await screen.findByText(/^Start your investment journey/)).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'View all plans' })).toBeDisabled()

  // The offer of a PIN stands before everything else.
  await fireEvent.press(await screen.findByRole('button', { name: 'Close' }))
  await fireEvent.press(await screen.findByText('Complete your profile'))
  await fireEvent.press(await screen.findByRole('button', { name: 'Yes, this is still my number' }))
  await waitFor(() => expect(opened).toHaveLength(1))
  expect(opened[0]).toMatchObject({
    name: 'VerifyPhoneNumber',
    params: { phone: '+2348023456789', country: 'NG', isVerification: true },
  })
})

test.each([
  ['is allowed', 'authorized', [], ['getToken', 'setPushToken']],
  ['is refused by the user', 'denied', [], []],
  ['is refused by the server', 'authorized', ['POST /api/v2/devices'], ['getToken', 'capture']],
])('signing up for push messages %s', async (_, permission, refused, expected) => {
  deviceAnswers.pushMessages = { requestPermission: async () => permission }
  deviceLog.length = 0
  refused.forEach((route) => standIn.refuse(route, 'Not now'))
  await renderScreen(<DashboardContainer />)
  await screen.findByText('Lagos Homes')

  const calls = deviceLog.map(({ call }) => call)
  expect(calls.filter((call) => /getToken|setPushToken|capture/.test(call))).toEqual(expected)
})

test('a plan that has matured is noted, for a moment to ask for a rating', async () => {
  const notice = (id: number, targetType: string, content: string) => ({ id, targetType, content })
  const data = [
    { id: 5 },
    notice(4, 'userplan', 'Your plan has matured'),
    notice(3, 'UserPlan', 'Your plan will mature soon'),
    notice(2, 'Wallet', 'Your plan has matured'),
  ]
  const Page = () => (
    <>
      <Text>Noted: {useGetMaturedPlan()}</Text>
      <DashboardContainer />
    </>
  )
  await renderScreen(<Page />)
  await screen.findByText('Lagos Homes')

  queryClient.setQueryData(['firstNotificationList'], { data, meta: { offset: 0 } })
  expect(await screen.findByText('Noted: 4')).toBeOnTheScreen()
})
