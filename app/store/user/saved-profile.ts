import type { UserProfile } from '@/api/types/people'
import { pickFields } from '@/services/storage/restoreFields'

/** The form of each field, as far as screens rely on it. */
const EXAMPLE: Required<Record<keyof UserProfile, unknown>> = {
  id: 0,
  firstName: '',
  lastName: '',
  name: '',
  email: '',
  username: '',
  gender: '',
  informationSource: '',
  phone: '',
  phoneCountryCode: '',
  country: '',
  dob: '',
  profilePicUrl: '',
  createdAt: '',
  emailVerified: false,
  phoneNumberVerified: false,
  bvnVerified: false,
  canUseReferralCode: false,
  hasBuildWealth: false,
  hasPayDay: false,
  referralId: null,
  metadata: {},
  verification: {},
  account: { referral: {} },
}

/** The profile for the next sign-in, which begins before the new one is here. */
export const restoreProfile = (saved: unknown) =>
  saved ? pickFields<UserProfile>(EXAMPLE, saved) : null
