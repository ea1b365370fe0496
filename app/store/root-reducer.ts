import { combineReducers, type UnknownAction } from '@reduxjs/toolkit'

import { cardsReducer } from './card/reducer'
import { challengeReducer } from './challenge/reducer'
import { errorReducer } from './error/reducer'
import { feedsReducer } from './feeds/reducer'
import { miscReducer } from './misc/reducer'
import { notificationReducer } from './notification/reducer'
import { planReducer } from './plan/reducer'
import { portfolioReducer } from './portfolio/reducer'
import { serverNotificationsReducer } from './server-notifications/reducer'
import { transactionReducer } from './transaction/reducer'
import { initialState as nobody, userReducer } from './user/reducer'
import { USER_ACTION_TYPES } from './user/types'
import { virtualAccountReducer } from './virtual-account/reducer'
import { walletReducer } from './wallet/reducer'

const slices = combineReducers({
  user: userReducer,
  notification: notificationReducer,
  error: errorReducer,
  wallet: walletReducer,
  transaction: transactionReducer,
  card: cardsReducer,
  plan: planReducer,
  portfolio: portfolioReducer,
  serverNotifications: serverNotificationsReducer,
  feeds: feedsReducer,
  challenge: challengeReducer,
  misc: miscReducer,
  virtualAccount: virtualAccountReducer,
})

type State = ReturnType<typeof slices>

export const rootReducer = (state: State | undefined, action: UnknownAction): State =>
  slices(state && forget(state, action), action)

/** Some actions take a person's data out of the store first. A slice that is missing begins anew. */
function forget(state: State, action: UnknownAction): Partial<State> {
  const { user, misc, virtualAccount } = state
  switch (action.type) {
    case USER_ACTION_TYPES.CLEAR_REDUX_STORE:
      return { user, misc, virtualAccount }
    case USER_ACTION_TYPES.SET_USER_ID:
      return String(action.userId) === String(user.userId)
        ? state
        : { ...state, user: stillSignedIn(user), virtualAccount: undefined }
    case USER_ACTION_TYPES.FORGET_USER:
      return { ...state, user: stillSignedIn(user), misc: undefined, virtualAccount: undefined }
    default:
      return state
  }
}

/** A sign-in may set the marker before the id, and the last page of an account stands behind it. */
const stillSignedIn = ({ token }: State['user']) => ({ ...nobody, token })
