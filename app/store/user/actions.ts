import type { NextOfKinInfo, UserProfile } from '@/api/types/people'

import type { UserId, UserStats } from './reducer'
import { USER_ACTION_TYPES } from './types'

type ProfileChanges = Partial<UserProfile>

/** Anything that is not empty shows the signed-in screens. */
export const setToken = (token: unknown) => ({ type: USER_ACTION_TYPES.SET_AUTH_TOKEN, token })

/** Another id than the one held also forgets what the store keeps of the former user. */
export const setUserId = (userId: UserId) => ({ type: USER_ACTION_TYPES.SET_USER_ID, userId })

export const editUserAction = (userData: ProfileChanges) => ({
  type: USER_ACTION_TYPES.EDIT_USER_SUCCESS,
  userData,
})

export const updateUser = (userData: ProfileChanges) => ({
  type: USER_ACTION_TYPES.UPDATE_USER,
  userData,
})

export const fetchUserSuccess = (userData: UserProfile) => ({
  type: USER_ACTION_TYPES.FETCH_USER_SUCCESS,
  userData,
})

export const updateMoreInfoAction = (userData: ProfileChanges) => ({
  type: USER_ACTION_TYPES.UPDATE_MORE_INFO_SUCCESS,
  userData,
})

export const changeUserEmailAction = (email: string) => ({
  type: USER_ACTION_TYPES.CHANGE_EMAIL_SUCCESS,
  email,
})

export const getNextOfKinAction = (nextOfKin: NextOfKinInfo | null) => ({
  type: USER_ACTION_TYPES.GET_NEXT_OF_KIN_SUCCESS,
  nextOfKin,
})

export const enterReferralCodeSuccess = (referralId: string) => ({
  type: USER_ACTION_TYPES.ENTER_REFERRAL_CODE_SUCCESS,
  referralId,
})

export const makeUserAffiliateSuccess = (isApproved: boolean) => ({
  type: USER_ACTION_TYPES.MAKE_USER_AFFILIATE_SUCCESS,
  isApproved,
})

export const getUserStatsSuccess = (stats: UserStats) => ({
  type: USER_ACTION_TYPES.GET_USER_STAT_SUCCESS,
  stats,
})

export const setLastSeen = (timeStamp: number) => ({
  type: USER_ACTION_TYPES.SET_LAST_SEEN,
  timeStamp,
})

export const resetLoginState = () => ({ type: USER_ACTION_TYPES.RESET_LOGIN_STATE })

export const clearToken = () => ({ type: USER_ACTION_TYPES.CLEAR_TOKEN })

/** For signing out. What the next sign-in needs stays: the profile, among others. */
export const clearReduxStore = () => ({ type: USER_ACTION_TYPES.CLEAR_REDUX_STORE })

/** For an account that is gone: nothing of the user may be saved again. They stay signed in. */
export const forgetUser = () => ({ type: USER_ACTION_TYPES.FORGET_USER })
