import { useQuery } from '@tanstack/react-query'
import dayjs from 'dayjs'
import { useCallback } from 'react'
import { useStore } from 'react-redux'

import { QUERY_KEYS } from '@/api/cache/keys'
import { statusOf } from '@/api/cache/statusOf'
import { useServerMutation } from '@/api/cache/useServerMutation'
import { withStatus } from '@/api/cache/withStatus'
import { getUserByUsername } from '@/api/newer/users'
import { getUserProfile } from '@/api/older/user'
import type { SearchedUser, UserProfile } from '@/api/types/people'
import { quietly } from '@/platform/quietly'
import { setUserProperties } from '@/services/analytics'
import { countriesData } from '@/services/country-data/calling-codes'
import { setUserProperty } from '@/services/customer-chat'
import { removeAtSign } from '@/services/helpers'
import { useAppDispatch } from '@/store/hooks'
import type { RootState } from '@/store/types'
import { editUserAction } from '@/store/user/actions'
import { selectAppUser } from '@/store/user/selectors'

// The signed-in user

export const USE_USER_CONFIG = { queryKey: [QUERY_KEYS.user], queryFn: () => loadUser() }

async function loadUser(getKnown?: () => Partial<UserProfile>): Promise<UserProfile> {
  const profile = await getUserProfile(getKnown)
  return { ...profile, country: profile.country.toUpperCase() }
}

function setUserProps(user: UserProfile) {
  const { referral, profileSettings } = user.account
  setUserProperties({
    email_verified: user.emailVerified,
    referred_signups: referral.signups,
    referred_investors: referral.invested,
    verification: [
      ...(user.bvnVerified ? ['bvn'] : []),
      ...(user.phone ? ['phone'] : []),
      ...(user.emailVerified ? ['email'] : []),
    ],
    is_affiliate: Boolean(referral.isAffiliate),
    bvn_verified: user.bvnVerified,
    DOB: String(new Date(user.dob)),
    country: countriesData.find(({ countryCode }) => countryCode === user.country)?.countryNameEn,
    gender: user.gender,
    monthly_income_range: profileSettings?.monthlyIncomeRange,
    employment_status: profileSettings?.employmentStatus,
    job_sector: profileSettings?.jobSector,
    marital_status: profileSettings?.maritalStatus,
    in_app_distribution: user.informationSource,
    signup_date: String(new Date(user.createdAt)),
    is_referred: String(Boolean(user.referralId)),
    age: dayjs().diff(user.dob, 'year'),
  })
}

/** Tells analytics, the customer chat and the store who the user is. */
export function usePopulateUser() {
  const dispatch = useAppDispatch()

  return useCallback(
    (user: UserProfile) => {
      quietly(() => setUserProps(user))
      quietly(() => setUserProperty(user))
      dispatch(editUserAction(user))
    },
    [dispatch],
  )
}

/** The query of the user, each load of which also reaches analytics, the customer chat and the store. */
export function useUserConfig() {
  const store = useStore<RootState>()
  const populateUser = usePopulateUser()

  return {
    ...USE_USER_CONFIG,
    queryFn: async ({ signal }: { signal: AbortSignal }) => {
      const user = await loadUser(() => selectAppUser(store.getState()))
      // After signing out, the store may be the next person's.
      if (!signal.aborted) populateUser(user)
      return user
    },
  }
}

export function useUser() {
  const query = useQuery(useUserConfig())
  return { ...withStatus(query), user: query.data }
}

// User names

type UsernameCheck = { taken: false } | { taken: true; user: SearchedUser }

async function verifyUsername(username: string): Promise<UsernameCheck> {
  try {
    return { taken: true, user: await getUserByUsername(username) }
  } catch (error) {
    if (statusOf(error) === 404) return { taken: false }
    throw error
  }
}

/** Checks a name while it is typed. */
export function useValidateUsername(username: string, { enabled }: { enabled: boolean }) {
  const name = removeAtSign(username)
  const query = useQuery({
    queryKey: ['validateUsername', name],
    queryFn: () => verifyUsername(name),
    enabled: enabled && name !== '',
    retry: false,
  })
  return { ...withStatus(query), taken: query.data?.taken }
}

export const useValidateUsernameMutation = () =>
  useServerMutation({
    mutationKey: ['validateUsernameMutation'],
    mutationFn: (username: string) => verifyUsername(removeAtSign(username)),
  })
