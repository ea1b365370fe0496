import { textStorage } from '@/platform/textStorage'

import { createSavedStore, createStore } from './index'
import { showNotification } from './notification/actions'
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

type Dispatch = ReturnType<typeof createStore>['dispatch']

function signInAsAda(dispatch: Dispatch) {
  dispatch(setUserId(1))
  dispatch(setToken({ token: 'sess_1_1' }))
  dispatch(updateUser({ firstName: 'Ada' }))
  dispatch({
    type: VIRTUAL_ACCOUNT_ACTION_TYPES.SAVE_REQUEST_DETAILS,
    payload: { requestDetails: { documentNumber: 'A123' } },
  })
}

async function startApp() {
  const { store, persistor } = createSavedStore()
  await new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve()
    persistor.subscribe(check)
    check()
  })
  return { ...store, save: persistor.flush }
}

test('the next start knows the user, but neither their token nor what else was loaded', async () => {
  const before = await startApp()
  signInAsAda(before.dispatch)
  before.dispatch(showNotification('Done', 'It worked', 'success'))
  await before.save()

  expect(await textStorage.get('persist:root')).not.toContain('sess_1_1')
  const { user, virtualAccount, notification } = (await startApp()).getState()
  expect(user).toMatchObject({ userId: 1, token: null, user: { firstName: 'Ada' } })
  expect(virtualAccount.requestDetails).toEqual({ documentNumber: 'A123' })
  expect(notification.showNotif).toBe(false)
})

test.each(['no JSON', 'null', '"text"', '{"user":"{"}', '{"user":"null","misc":"7"}'])(
  'the app starts afresh when %s is stored',
  async (text) => {
    await textStorage.set('persist:root', text)
    expect((await startApp()).getState()).toMatchObject(createStore().getState())
  },
)

test('signing out keeps what the next sign-in needs, also on the phone', async () => {
  const { dispatch, getState, save } = await startApp()
  signInAsAda(dispatch)
  dispatch(showNotification('Done', 'It worked', 'success'))
  await save()
  const { user, virtualAccount } = getState()

  dispatch(clearToken())
  dispatch(clearReduxStore())
  expect(getState()).toMatchObject({
    ...createStore().getState(),
    user: { ...user, token: null, requestStatus: 'idle' },
    virtualAccount,
  })

  await save()
  expect((await startApp()).getState().user.user).toEqual({ firstName: 'Ada' })
})

test('the next person on the phone finds nothing of the last one', () => {
  const { dispatch, getState } = createStore()
  const { virtualAccount: noAnswers } = getState()
  signInAsAda(dispatch)
  dispatch(setUserId('1'))
  expect(getState().user.user).toEqual({ firstName: 'Ada' })

  // The marker may be set before the id.
  dispatch(setToken('sess_2_1'))
  dispatch(setUserId(2))
  expect(getState().user).toEqual({ ...nobody, token: 'sess_2_1', userId: 2 })
  expect(getState().virtualAccount).toEqual(noAnswers)
})

test('an account that is gone leaves nothing to save, but its last page stays open', () => {
  const { dispatch, getState } = createStore()
  const initial = getState()
  signInAsAda(dispatch)
  dispatch(forgetUser())
  expect(getState()).toEqual({ ...initial, user: { ...nobody, token: { token: 'sess_1_1' } } })
})
