import type { NextOfKinInfo, UserProfile } from '@/api/types/people'
import type { RequestStatus } from '@/services/helpers/requests'
import { progressOf, replace, sliceReducer } from '@/store/slice-reducer'

import type * as actions from './actions'
import { USER_ACTION_TYPES } from './types'

export type UserId = number | string

export type UserStats = { totalDeposited: number; totalReturns: number; totalPaidOut: number }

type UserState = {
  /** The profile, as far as it is known. Kept after signing out, for the next sign-in. */
  user: Partial<UserProfile> | null
  cards: unknown
  isLoading: boolean
  /** The signed-in marker: only whether it is set counts. */
  token: unknown
  userId: UserId | null
  requestStatus: RequestStatus
  searchedUsers: unknown[]
  nextOfKin: NextOfKinInfo | null
  timeStamp: number
  stats: UserStats
  settings: Record<string, string>
}

export const initialState: UserState = {
  user: null,
  cards: null,
  isLoading: false,
  token: null,
  userId: null,
  requestStatus: 'idle',
  searchedUsers: [],
  nextOfKin: null,
  timeStamp: 0,
  stats: { totalDeposited: 0, totalReturns: 0, totalPaidOut: 0 },
  settings: { 'max-allowed-advisory-aum-rank': '0' },
}

type ActionOf<Name extends keyof typeof actions> = ReturnType<(typeof actions)[Name]>

const startLoading = () => ({ isLoading: true })
const stopLoading = () => ({ isLoading: false })

const withProfile = ({ user }: UserState, changes: Partial<UserProfile>) => ({
  user: { ...user, ...changes },
})

const mergeProfile = (state: UserState, { userData }: ActionOf<'updateUser'>) =>
  withProfile(state, userData)

const replaceProfile = (_: UserState, { userData }: ActionOf<'fetchUserSuccess'>) => ({
  user: userData,
})

const progress = progressOf(USER_ACTION_TYPES, {
  except: [
    'SIGN_UP_REQUEST',
    'SIGN_UP_SUCCESS',
    'SIGN_UP_ERROR',
    'VERIFY_EMAIL_REQUEST',
    'VERIFY_EMAIL_SUCCESS',
    'VERIFY_EMAIL_ERROR',
    'UPLOAD_DOCUMENT_IMAGE_REQUEST',
    'UPLOAD_DOCUMENT_IMAGE_ERROR',
  ],
})

export const userReducer = sliceReducer<UserState>(
  initialState,
  {
    [USER_ACTION_TYPES.SIGN_UP_REQUEST]: startLoading,
    [USER_ACTION_TYPES.SIGN_UP_SUCCESS]: stopLoading,
    [USER_ACTION_TYPES.SIGN_UP_ERROR]: stopLoading,
    [USER_ACTION_TYPES.LOGIN_REQUEST]: startLoading,
    [USER_ACTION_TYPES.LOGIN_SUCCESS]: stopLoading,
    [USER_ACTION_TYPES.LOGIN_ERROR]: stopLoading,
    [USER_ACTION_TYPES.RESET_LOGIN_STATE]: () => ({ requestStatus: 'idle', isLoading: false }),

    [USER_ACTION_TYPES.SET_AUTH_TOKEN]: replace('token'),
    [USER_ACTION_TYPES.CLEAR_TOKEN]: () => ({ token: null, requestStatus: 'idle' }),
    [USER_ACTION_TYPES.SET_USER_ID]: replace('userId'),
    [USER_ACTION_TYPES.SET_LAST_SEEN]: replace('timeStamp'),

    [USER_ACTION_TYPES.UPDATE_USER]: mergeProfile,
    [USER_ACTION_TYPES.EDIT_USER_SUCCESS]: mergeProfile,
    [USER_ACTION_TYPES.FETCH_USER_SUCCESS]: replaceProfile,
    [USER_ACTION_TYPES.UPDATE_MORE_INFO_SUCCESS]: mergeProfile,
    [USER_ACTION_TYPES.CHANGE_EMAIL_SUCCESS]: (
      state,
      { email }: ActionOf<'changeUserEmailAction'>,
    ) => withProfile(state, { email }),
    [USER_ACTION_TYPES.UPLOAD_USER_IMAGE_SUCCESS]: (state, { url }: { url: string }) =>
      withProfile(state, { profilePicUrl: url }),
    [USER_ACTION_TYPES.ENTER_REFERRAL_CODE_SUCCESS]: (
      state,
      { referralId }: ActionOf<'enterReferralCodeSuccess'>,
    ) => withProfile(state, { referralId }),
    [USER_ACTION_TYPES.VERIFY_USER_SUCCESS]: (state, { verifyType }: { verifyType: string }) =>
      withProfile(state, verifyType === 'verify' ? { emailVerified: true } : {}),
    [USER_ACTION_TYPES.VERIFY_USER_BVN_SELFIE_SUCCESS]: (state) =>
      withProfile(state, { bvnVerified: true }),
    [USER_ACTION_TYPES.UPLOAD_DOCUMENT_IMAGE]: (state) => ({
      ...withProfile(state, {
        verification: { ...state.user?.verification, proofOfIdStatus: 'pending approval' },
      }),
      requestStatus: 'success',
    }),
    [USER_ACTION_TYPES.MAKE_USER_AFFILIATE_SUCCESS]: (
      { user },
      { isApproved }: ActionOf<'makeUserAffiliateSuccess'>,
    ) => ({
      user: {
        ...user,
        account: {
          ...user?.account,
          referral: { ...user?.account?.referral, isAffiliate: isApproved },
        } as UserProfile['account'],
      },
    }),

    [USER_ACTION_TYPES.GET_NEXT_OF_KIN_SUCCESS]: replace('nextOfKin'),
    [USER_ACTION_TYPES.GET_USER_STAT_SUCCESS]: replace('stats'),
    [USER_ACTION_TYPES.GET_SETTINGS_SUCCESS]: replace('settings'),
  },
  progress,
)
