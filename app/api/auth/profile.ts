import { QUERY_KEYS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'
import { useServerMutation } from '@/api/cache/useServerMutation'
import { bodyOf } from '@/api/reply'
import type { IdentityCheck } from '@/api/types/wire'
import { newApiClient } from '@/services/http'

type Survey = { informationSource: string; referralCode: string }

export const USER_MUTATION_KEYS = { addSocialSurvey: ['add-social-survey'] }

export const addSocialSurvey = ({ informationSource, referralCode }: Survey) =>
  newApiClient.post('/users/survey', {
    information_source: informationSource,
    referral_code: referralCode,
  })

export const changePhoneNumber = async ({ phone, country }: { phone: string; country: string }) =>
  bodyOf(
    await newApiClient.patch<Partial<IdentityCheck>>('/identities', {
      identity_type: 'phone_number',
      identifier: phone,
      country: country.toLowerCase(),
    }),
  )

export const useAddSocialSurvey = () =>
  useServerMutation({
    mutationKey: USER_MUTATION_KEYS.addSocialSurvey,
    mutationFn: addSocialSurvey,
    onSuccess: reload(QUERY_KEYS.user),
  })

export const useChangePhoneNumber = () => useServerMutation({ mutationFn: changePhoneNumber })
