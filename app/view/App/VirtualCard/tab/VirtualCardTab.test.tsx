import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { createRef } from 'react'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'

import { VirtualCardTab } from './VirtualCardTab'

const open = (userId = 1) =>
  renderScreen(
    <VirtualCardTab currentIndex={1} innerRef={createRef()} deactivatedCard={undefined} />,
    { userId },
  )

const locked = (is_unlockable: boolean, is_fundable: boolean) => ({
  is_locked: true,
  is_unlockable,
  is_fundable,
})

const ACTIONS = ['Card security', 'See card details', 'Unlock card', 'Withdraw', 'Fund Card']

test.each<[string, object, string[]]>([
  ['in use', {}, ['Card security', 'See card details', 'Withdraw', 'Fund Card']],
  ['locked by its user', locked(true, false), ['Card security', 'Unlock card']],
  ['under review', locked(false, false), []],
  ['locked after long inactivity', locked(true, true), ['Fund Card']],
  [
    'without its printed details',
    { security: undefined },
    ['Card security', 'See card details', 'Withdraw', 'Fund Card'],
  ],
  [
    'of which little is known',
    { brand: null, balance: null, total_funded: null },
    ['Card security', 'See card details', 'Withdraw', 'Fund Card'],
  ],
])('a card %s offers what can be done with it', async (_, fields, expected) => {
  Object.assign(findMember(1).card ?? {}, fields)
  await open()
  await screen.findByRole('button', { name: 'Hide balances' })
  expect(ACTIONS.filter((name) => screen.queryByRole('button', { name }))).toEqual(expected)
})

test('amounts that come as text are read', async () => {
  Object.assign(findMember(1).card ?? {}, { total_funded: '250' })
  standIn.answer('GET /api/v1/config?entity=card', [{ type: 'virtual', monthly_limit: '2500' }])
  await open()
  expect(await screen.findByText('$250 / $2,500')).toBeOnTheScreen()
})

test('whoever may have a card is not offered another, which costs money', async () => {
  Object.assign(findMember(1).profile.account, { uuid: null })
  await open()
  expect(await screen.findByText('Unable to fetch virtual card')).toBeOnTheScreen()
})

test('the holder of a refused request can try again', async () => {
  findMember(2).cardRequests.unshift({
    id: 'card_request_1',
    owner_id: '2',
    request_status: 'failed',
    created_at: '2025-06-01T10:00:00Z',
    updated_at: '2025-06-01T10:00:00Z',
    metadata: { cardholder_id: 'cardholder_1' },
  })
  const { opened } = await open(2)
  await fireEvent.press(await screen.findByRole('button', { name: 'Try again' }))
  await waitFor(() => expect(opened).toMatchObject([{ name: 'VirtualCardInformation' }]))
})
