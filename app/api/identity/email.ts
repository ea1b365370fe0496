import { QUERY_KEYS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'
import { useServerMutation } from '@/api/cache/useServerMutation'
import { path } from '@/api/path'
import { useDisplayMessage } from '@/api/queries/messages'
import { apiClient, newApiClient } from '@/services/http'

import { useProfileCall } from './useProfileCall'

/** Sends a code to the user's address. */
export function useVerifyEmailMutation() {
  const { displaySuccess, displayServerError } = useDisplayMessage()

  return useServerMutation({
    mutationKey: ['verify-email'],
    mutationFn: ({ email, phone }: { email?: string; phone?: string }) =>
      apiClient.get('/auth/verify-email', { params: { phone, email } }),
    onSuccess: () => displaySuccess('Verify Email', 'Verification code sent to your email'),
    onError: (error) => displayServerError(error, 'Verify Error'),
  })
}

type CodeCheck = { email: string; token: string }

export function useVerifyEmailOTPMutation() {
  const call = useProfileCall()

  return useServerMutation({
    mutationFn: ({ email, token }: CodeCheck) =>
      call(
        () => apiClient.patch(path`/auth/verify/${token}`, { email }),
        ({ emailVerified }) => emailVerified,
      ),
    onSuccess: reload(QUERY_KEYS.user),
  })
}

/** For an address that has just been changed. */
export const useVerifyUserMutation = () =>
  useServerMutation({
    mutationFn: ({ email, phone, token }: CodeCheck & { phone?: string }) =>
      newApiClient.patch(path`/auth/verify/${token}`, { email, phone }),
  })
