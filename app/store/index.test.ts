/*
 * Tests what the store writes to the phone, what the next start reads back, and what is cleared
 * when a user signs out, changes or is forgotten. A new start is played by building another saved
 * store over the same text storage, so the test must save before it starts again. The last tests
 * need no storage and use a plain store.
 */
import { textStorage } from '@/platform/textStorage'

import { createSavedStore, createStore } from './index'
import { showNotification } from './notification/actions'
import type { AppDispatch } from './types'
import {
  clearReduxStore,
  clearToken,
  forgetUser,
  setToken,
  setUserId,
  updateUser,
} from './user/actions'
import { initialState as nobody } from './user/reducer'
import { VIRTUAL_ACCOUNT_ACTION_TYPES } from './virtual-account/types'

/**
 * Fills the user's id, token and profile as well as the answers for the virtual account, so that a
 * test can tell which of them survive.
 */
function signInAsAda({ dispatch }: { dispatch: AppDispatch }) {
  dispatch(setUserId(1))
  // The token is kept in the form it is given: an object here, plain text in a later test.
  dispatch(setToken({ token: 'sess_1_1' }))
  dispatch(updateUser({ firstName: 'Ada' }))
  dispatch({
    type: VIRTUAL_ACCOUNT_ACTION_TYPES.SAVE_REQUEST_DETAILS,
    payload: { requestDetails: { documentNumber: 'A123' } },
  })
}

/**
 * Gives the store only after the saved state has been read back; before that, a test would see the
 * initial state. `save` writes out what is still waiting.
 */
async function startApp() {
  const { store, persistor } = createSavedStore()
  await new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve()
    persistor.subscribe(check)
    // Asks once by hand: if the store was ready before the subscription, no further change might
    // come and the promise would never resolve.
    check()
  })
  return { store, save: () => persistor.flush() }
}

test('the next start knows the user, but neither their token nor what else was loaded', async () => {
  const { store, save } = await startApp()
  signInAsAda(store)
  store.dispatch(showNotification('Done', 'It worked', 'success'))
  await save()

  // Looks at the stored text itself, as a token that is merely ignored at the next start would
  // still lie on the phone.
  expect(await textStorage.get('persist:root')).not.toContain('sess_1_1')
  const { user, virtualAccount, notification } = (await startApp()).store.getState()
  expect(user).toMatchObject({ userId: 1, token: null, user: { firstName: 'Ada' } })
  expect(virtualAccount.requestDetails).toEqual({ documentNumber: 'A123' })
  expect(notification.showNotif).toBe(false)
})

test('of a damaged store the start takes what fits, each part by itself', async () => {
  // The name is an object and the account is null, which do not fit. Only these two fields drop
  // out; the address and its flag stay.
  const profile = { firstName: {}, email: 'ada@example.com', account: null, emailVerified: true }
  // Each part is JSON text of its own within the outer JSON. `misc` breaks off in the middle and
  // the document number is not text, so both parts fall back to their initial state while the user
  // is still read.
  const saved = {
    user: JSON.stringify({ userId: 1, user: profile }),
    misc: '{"lastPlayedVideo":',
    virtualAccount: JSON.stringify({ requestDetails: { documentNumber: 7 } }),
  }
  await textStorage.set('persist:root', JSON.stringify(saved))
  const { user, misc, virtualAccount } = (await startApp()).store.getState()
  expect(user).toMatchObject({ userId: 1 })
  expect(user.user).toEqual({ email: 'ada@example.com', emailVerified: true })
  expect({ misc, virtualAccount }).toMatchObject({
    misc: { lastPlayedVideo: null },
    virtualAccount: createStore().getState().virtualAccount,
  })
})

// The damage moves inwards: text that cannot be parsed, JSON that is not an object, then parts
// that are broken, null, a number or hold null in a field.
test.each([
  'no JSON',
  'null',
  '"text"',
  '{"user":"{"}',
  '{"user":"null","misc":"7"}',
  '{"user":"{\\"stats\\":null}"}',
])('the app starts afresh when %s is stored', async (text) => {
  await textStorage.set('persist:root', text)
  expect((await startApp()).store.getState()).toMatchObject(createStore().getState())
})

test('signing out keeps what the next sign-in needs, also on the phone', async () => {
  const { store, save } = await startApp()
  signInAsAda(store)
  store.dispatch(showNotification('Done', 'It worked', 'success'))
  await save()
  const { user, virtualAccount } = store.getState()

  store.dispatch(clearToken())
  store.dispatch(clearReduxStore())
  // The notification is back to its initial state. Of the user only the token goes and the request
  // status returns to idle; the profile and the answers remain.
  expect(store.getState()).toMatchObject({
    ...createStore().getState(),
    user: { ...user, token: null, requestStatus: 'idle' },
    virtualAccount,
  })

  await save()
  // The kept profile must also have been written, not just held in memory.
  expect((await startApp()).store.getState().user.user).toEqual({ firstName: 'Ada' })
})

test('the next person on the phone finds nothing of the last one', () => {
  const store = createStore()
  const { virtualAccount: noAnswers } = store.getState()
  signInAsAda(store)
  // "1" and 1 count as the same person, so nothing is cleared.
  store.dispatch(setUserId('1'))
  expect(store.getState().user.user).toEqual({ firstName: 'Ada' })

  // The marker may be set before the id.
  store.dispatch(setToken('sess_2_1'))
  store.dispatch(setUserId(2))
  // Another id clears the profile and the answers, but not the token, which was set just before
  // and belongs to the new person.
  expect(store.getState().user).toEqual({ ...nobody, token: 'sess_2_1', userId: 2 })
  expect(store.getState().virtualAccount).toEqual(noAnswers)
})

test('an account that is gone leaves nothing to save, but its last page stays open', () => {
  const store = createStore()
  const initial = store.getState()
  signInAsAda(store)
  store.dispatch(forgetUser())
  // `toEqual` compares the whole state: only the token is left of the user, and the first test
  // shows that it is not saved.
  expect(store.getState()).toEqual({
    ...initial,
    user: { ...nobody, token: { token: 'sess_1_1' } },
  })
})
