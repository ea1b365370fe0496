import { combineReducers } from '@reduxjs/toolkit'

import { miscReducer } from './misc/reducer'
import { virtualAccountReducer } from './virtual-account/reducer'

export const rootReducer = combineReducers({
  misc: miscReducer,
  virtualAccount: virtualAccountReducer,
})
