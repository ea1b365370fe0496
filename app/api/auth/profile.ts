import { useMutation } from '@tanstack/react-query'

import { queryClient } from '@/api/cache/query-client'
import { path } from '@/api/path'
import { useDisplayMessage } from '@/api/queries/messages'
import { USE_USER_CONFIG } from '@/api/queries/user'
import { bodyOf } from '@/api/reply'
import type { UserProfile } from '@/api/types/people'
import type { IdentityCheck } from '@/api/types/wire'
import { apiClient, newApiClient } from '@/services/http'

type Survey = { informationSource: string; referralCode: string }
type ProfileEdit = Partial<UserProfile> & { userId: number }

export const USER_MUTATION_KEYS = { addSocialSurvey: ['add-social-survey'] }

export const addSocialSurvey = ({ informationSource, referralCode }: Survey) =>
  newApiClient.post('/users/survey', {
    information_source: informationSource,
    referral_code: referralCode,
  })

export const changePhoneNumber = async ({ phone, country }: { phone: string; country: string }) =>
  bodyOf(
    await newApiClient.patch<IdentityCheck>('/identities', {
      identity_type: 'phone_number',
      identifier: phone,
      country: country.toLowerCase(),
    }),
  )

export const editUser = ({ userId, ...changes }: ProfileEdit) =>
  apiClient.put(path`/users/${userId}`, changes)

const refreshUser = () => queryClient.invalidateQueries({ queryKey: USE_USER_CONFIG.queryKey })

export function useAddSocialSurvey() {
  const { displayServerError } = useDisplayMessage()
  return useMutation({
    mutationKey: USER_MUTATION_KEYS.addSocialSurvey,
    mutationFn: addSocialSurvey,
    onSuccess: refreshUser,
    onError: (error) => displayServerError(error),
  })
}

export function useChangePhoneNumber() {
  const { displayServerError } = useDisplayMessage()
  return useMutation({
    mutationFn: changePhoneNumber,
    onError: (error) => displayServerError(error),
  })
}

export function useEditUserMutation() {
  const { displayServerError } = useDisplayMessage()
  return useMutation({
    mutationFn: editUser,
    onSuccess: refreshUser,
    onError: (error) => displayServerError(error),
  })
}
