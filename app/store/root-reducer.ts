import { combineReducers } from '@reduxjs/toolkit'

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
import { userReducer } from './user/reducer'
import { virtualAccountReducer } from './virtual-account/reducer'
import { walletReducer } from './wallet/reducer'

export const rootReducer = combineReducers({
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
