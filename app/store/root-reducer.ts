import { combineReducers } from '@reduxjs/toolkit'

import { errorReducer } from './error/reducer'
import { miscReducer } from './misc/reducer'
import { notificationReducer } from './notification/reducer'
import { virtualAccountReducer } from './virtual-account/reducer'

export const rootReducer = combineReducers({
  notification: notificationReducer,
  error: errorReducer,
  misc: miscReducer,
  virtualAccount: virtualAccountReducer,
})
