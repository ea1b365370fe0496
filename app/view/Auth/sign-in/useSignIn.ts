import { useLoginMutation } from '@/api/auth/session'
import { handleAnalyticsAuthentication, logEvent, setUserProperties } from '@/services/analytics'
import { useEnterApp } from '@/view/Auth/useEnterApp'

export type LoginMethod = 'email-password' | 'biometrics'

export function useSignIn() {
  const { mutate, isPending } = useLoginMutation()
  const enterApp = useEnterApp()

  const onSubmit = (email: string, password: string, login_method: LoginMethod) =>
    mutate(
      { email, password },
      {
        onSuccess: ({ token, uuid }) => {
          handleAnalyticsAuthentication(uuid, email.trim())
          setUserProperties({ user_id: uuid })
          enterApp(token)
          logEvent('login', { origin_screen_name: 'login', login_method })
        },
      },
    )

  return { onSubmit, isLoading: isPending }
}
