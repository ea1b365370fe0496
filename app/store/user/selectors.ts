import type { UserProfile } from '@/api/types/people'
import type { RootState } from '@/store/types'

export type IdentityVerificationStatus = 'Verified' | 'Pending' | 'Declined' | 'Not Verified'

/** One record for all, so that what reads it is not drawn again in vain. */
const NO_PROFILE: Partial<UserProfile> = {}

export const selectUser = (state: RootState) => state.user
export const selectAppUser = (state: RootState) => state.user.user ?? NO_PROFILE
export const selectUserId = (state: RootState) => state.user.userId
export const selectUserToken = (state: RootState) => state.user.token
export const selectUserStats = (state: RootState) => state.user.stats
export const selectUserAvatar = (state: RootState) => selectAppUser(state).profilePicUrl
export const selectUserMetadata = (state: RootState) => selectAppUser(state).metadata
export const selectIDVerified = (state: RootState) => Boolean(selectUserMetadata(state)?.idVerified)

export function selectIDVerificationStatus(state: RootState): IdentityVerificationStatus {
  const status = selectAppUser(state).verification?.proofOfIdStatus
  if (selectIDVerified(state)) return 'Verified'
  if (status === 'pending approval') return 'Pending'
  return status === 'declined' ? 'Declined' : 'Not Verified'
}

/** Of two: the e-mail address and the identity document. */
export const selectItemsVerified = (state: RootState) =>
  Number(Boolean(selectAppUser(state).emailVerified)) + Number(selectIDVerified(state))
