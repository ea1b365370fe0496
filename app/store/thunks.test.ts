import { fetchItemFromStorage, setItemToStorage } from '@/services/storage'

import { createStore } from './index'
import type { AppThunk, ThunkResult } from './types'
import { setToken, setUserId } from './user/actions'
import {
  generateOTP,
  getUserStatsDispatcher,
  loginActionDispatcher,
  logoutUser,
  resetPasswordDispatcher,
  verifyUser,
} from './user/thunks'

const password = 'Passw0rd!'

/** 1 is Ada, who has money and plans; 2 is Bola, who is new; 3 is Kwame. */
async function signIn(userId: number) {
  const token = `sess_${userId}_1`
  await setItemToStorage('sessionToken', token)
  const store = createStore()
  store.dispatch(setUserId(userId))
  store.dispatch(setToken(token))
  return store
}

const toast = (title: string) => ({ notification: { title, notifType: 'success' } })

test.each<[string, number, AppThunk<ThunkResult>, object]>([
  [
    'a sign-in',
    1,
    loginActionDispatcher({ email: 'kwame@example.com', password }),
    { user: { userId: 3 } },
  ],
  ['totals', 1, getUserStatsDispatcher(), { user: { stats: { totalDeposited: 3670 } } }],
  ['a code by e-mail', 1, generateOTP('ada@example.com', '+2348012345678'), toast('Verify Email')],
  [
    'a confirmed e-mail address',
    2,
    verifyUser('verify', '123456', { email: 'bola@example.com' }),
    { user: { user: { emailVerified: true } } },
  ],
  [
    'a new password',
    1,
    resetPasswordDispatcher({ password: 'N3w-Passw0rd' }),
    { user: { user: { firstName: 'Ada' } } },
  ],
])('%s', async (_, userId, thunk, state) => {
  const store = await signIn(userId)
  expect(await store.dispatch(thunk)).toMatchObject({ requestStatus: 'success' })
  expect(store.getState()).toMatchObject(state)
})

test('a refusal is told once, in the words of the server', async () => {
  const store = await signIn(2)
  const answer = await store.dispatch(verifyUser('verify', '654321', { email: 'bola@example.com' }))

  expect(answer).toEqual({ requestStatus: 'failed' })
  expect(store.getState()).toMatchObject({
    user: { requestStatus: 'failed' },
    error: { title: 'Verify Error', error: { response: { data: { message: 'Invalid code' } } } },
  })
})

test('an answer that comes after signing out reaches nobody', async () => {
  const store = await signIn(1)
  const { stats } = store.getState().user
  const answers = [
    store.dispatch(getUserStatsDispatcher()),
    store.dispatch(verifyUser('verify', '654321', { email: 'ada@example.com' })),
  ]
  store.dispatch(logoutUser())
  await Promise.all(answers)

  expect(store.getState()).toMatchObject({
    user: { stats, requestStatus: 'idle' },
    error: { title: '' },
  })
  expect(await fetchItemFromStorage('sessionToken')).toBe('sess_1_1')
})
