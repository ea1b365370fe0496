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
  slices(state && beforehand(state, action), action)

/** Takes away what must not outlive an action. Slices that are missing begin anew. */
function beforehand(state: State, action: UnknownAction): Partial<State> {
  const { user, misc, virtualAccount } = state
  // A sign-in may set the marker before the id, and the page that ends an account needs it.
  const withoutPerson = { ...nobody, token: user.token }

  switch (action.type) {
    case USER_ACTION_TYPES.CLEAR_REDUX_STORE:
      return { user, misc, virtualAccount }
    case USER_ACTION_TYPES.SET_USER_ID:
      return String(action.userId) === String(user.userId)
        ? state
        : { ...state, user: withoutPerson, virtualAccount: undefined }
    case USER_ACTION_TYPES.FORGET_USER:
      return { ...state, user: withoutPerson, misc: undefined, virtualAccount: undefined }
    default:
      return state
  }
}
