import { QUERY_KEYS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'
import { useServerMutation } from '@/api/cache/useServerMutation'
import { bodyOf } from '@/api/reply'
import type { IdentityCheck } from '@/api/types/wire'
import { newApiClient } from '@/services/http'

import { useProfileCall } from './useProfileCall'

/** Sends a code to the number of somebody who has signed in. */
export const verifyPhoneNumberOTP = async ({
  phone,
  country,
}: {
  phone: string
  country: string
}) =>
  bodyOf(
    await newApiClient.post<Partial<IdentityCheck>>('/identities', {
      identity_type: 'phone_number',
      identifier: phone,
      country: country.toLowerCase(),
    }),
  )

export const usePhoneNumberVerificationOTP = () =>
  useServerMutation({ mutationFn: verifyPhoneNumberOTP })

/** Checks the code that was sent to `phone`; `reference` came with the answer that sent it. */
export function usePhoneNumberVerification() {
  const call = useProfileCall()

  return useServerMutation({
    mutationFn: ({ phone, ...code }: { phone: string; token: string; reference?: string }) =>
      call(
        () => newApiClient.post('/identities/verify', { identity_type: 'phone_number', ...code }),
        (user) => user.phone === phone && user.phoneNumberVerified,
      ),
    onSuccess: reload(QUERY_KEYS.user),
  })
}
