import { configureStore, isAction, type Middleware } from '@reduxjs/toolkit'
import { persistReducer, persistStore } from 'redux-persist'
import type { PersistedState } from 'redux-persist/es/types'

import { quietly } from '@/platform/quietly'
import { textStorage } from '@/platform/textStorage'
import { restoreFields } from '@/services/storage/restoreFields'

import { rootReducer } from './root-reducer'
import type { RootState } from './types'
import { restoreProfile } from './user/saved-profile'
import { USER_ACTION_TYPES } from './user/types'

/** For tests: a store that saves nothing. */
export const createStore = () =>
  configureStore({
    reducer: rootReducer,
    middleware: (defaults) => defaults(CHECKS),
  })

/** A store that begins with what the last one saved. */
export function createSavedStore() {
  const reducer = persistReducer<RootState>(
    {
      key: 'root',
      whitelist: ['user', 'misc', 'virtualAccount'],
      storage: {
        getItem: textStorage.get,
        setItem: textStorage.set,
        removeItem: textStorage.remove,
      },
      getStoredState: readSlices,
      transforms: [{ in: withoutToken, out: (slice) => slice }],
      stateReconciler: restore,
    },
    rootReducer,
  )
  const store = configureStore({
    reducer,
    middleware: (defaults) => defaults(CHECKS).concat(removeSavedState),
  })
  return { store, persistor: persistStore(store) }
}

/** Errors stand in the store as they were caught, which is no plain data. */
const CHECKS = { serializableCheck: false }

/** The signed-in marker is the session's token, which is kept in the keychain alone. */
const withoutToken = (slice: object, name: string | number | symbol) =>
  name === 'user' ? { ...slice, token: null } : slice

/** Each by itself, so that a damaged one does not take the others along. */
async function readSlices() {
  const texts = Object.entries(parse(await textStorage.get('persist:root')) ?? {})
  return Object.fromEntries(texts.map(([name, text]) => [name, parse(text)])) as PersistedState
}

function parse(text: unknown): object | null {
  try {
    return JSON.parse(String(text))
  } catch {
    return null
  }
}

/** Whatever of it is damaged counts as absent. */
const restore = (saved: Partial<RootState>, _: RootState, initial: RootState): RootState => ({
  ...initial,
  user: {
    ...restoreFields(initial.user, saved.user),
    user: restoreProfile(saved.user?.user),
    token: null,
  },
  misc: restoreFields(initial.misc, saved.misc),
  virtualAccount: restoreFields(initial.virtualAccount, saved.virtualAccount),
})

const removeSavedState: Middleware = () => (next) => (action) => {
  if (isAction(action) && action.type === USER_ACTION_TYPES.CLEAR_REDUX_STORE) {
    quietly(() => textStorage.remove('persist:root'))
  }
  return next(action)
}

export const { store, persistor } = createSavedStore()
