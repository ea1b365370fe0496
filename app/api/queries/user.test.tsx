import { waitFor } from '@testing-library/react-native'

import { runHooks } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'

import { useUser } from './user'

test.each([
  ['stay', 1, 'ada@example.com', 'Ada'],
  ['are nobody else’s', 2, '', ''],
])('names and contacts that a load leaves out %s', async (_, id, email, firstName) => {
  const { country, ...profile } = findMember(1).profile
  const answer = { ...profile, id, email: undefined, firstName: null, profilePicUrl: null }
  standIn.answer('GET /api/v2/auth/profile', answer)
  const { hooks, store } = await runHooks(useUser)
  await waitFor(() => expect(hooks.current.isSuccess).toBe(true))

  // A picture can be taken away on another phone.
  const expected = { email, firstName, profilePicUrl: null }
  expect(hooks.current.user).toMatchObject(expected)
  expect(store.getState().user.user).toMatchObject({ ...expected, country })
})
