import { useLinkTo } from '@react-navigation/native'

import { handleDeepLink, useLoginMutation } from '@/api/auth/session'
import { handleAnalyticsAuthentication, logEvent, setUserProperties } from '@/services/analytics'
import { useAppDispatch } from '@/store/hooks'
import { setToken } from '@/store/user/actions'
import { useWhenSignedIn } from '@/view/Auth/useWhenSignedIn'

export type LoginMethod = 'email-password' | 'biometrics'

export function useSignIn() {
  const { mutate, isPending } = useLoginMutation()
  const dispatch = useAppDispatch()
  const whenSignedIn = useWhenSignedIn()
  const openPath = useLinkTo()

  const onSubmit = (email: string, password: string, login_method: LoginMethod) =>
    mutate(
      { email, password },
      {
        onSuccess: ({ token, uuid }) => {
          handleAnalyticsAuthentication(uuid, email.trim())
          setUserProperties({ user_id: uuid })
          whenSignedIn(() => void handleDeepLink(openPath))
          dispatch(setToken({ token }))
          logEvent('login', { origin_screen_name: 'login', login_method })
        },
      },
    )

  return { onSubmit, isLoading: isPending }
}
