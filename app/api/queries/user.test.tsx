import { act, waitFor } from '@testing-library/react-native'

import { runHooks } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'
import { useLoginMutation } from '@/api/auth/session'

import { useUser } from './user'

test.each([
  ['stay', 1, { email: 'ada@example.com', firstName: 'Ada', country: 'NG' }],
  ['are nobody else’s', 2, { email: '', firstName: '', country: '' }],
])('names, contacts and country that a load leaves out %s', async (_, id, known) => {
  const gaps = { email: undefined, firstName: null, country: null, profilePicUrl: null }
  const answer = { ...findMember(1).profile, id, ...gaps }
  standIn.answer('GET /api/v2/auth/profile', answer)
  const { hooks, store } = await runHooks(useUser)
  await waitFor(() => expect(hooks.current.isSuccess).toBe(true))

  // A picture can be taken away on another phone.
  const expected = { ...known, profilePicUrl: null }
  expect(hooks.current.user).toMatchObject(expected)
  expect(store.getState().user.user).toMatchObject(expected)
})

test('a first profile without the address takes that of the sign-in, not of the last person', async () => {
  const { hooks, store } = await runHooks(() => ({ signIn: useLoginMutation(), user: useUser() }))
  await waitFor(() => expect(hooks.current.user.isSuccess).toBe(true))
  standIn.answer('GET /api/v2/auth/profile', { ...findMember(2).profile, email: undefined })

  const bola = { email: 'bola@example.com ', password: 'Passw0rd!' }
  await act(() => hooks.current.signIn.mutateAsync(bola))
  await act(() => hooks.current.user.refetch())
  expect(store.getState().user.user).toMatchObject({ id: 2, email: 'bola@example.com' })
})
