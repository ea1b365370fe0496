import { useMutation } from '@tanstack/react-query'
import { isAxiosError } from 'axios'

import { isUnconfirmed } from '@/api/cache/isUnconfirmed'
import { QUERY_KEYS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'
import { useServerMutation } from '@/api/cache/useServerMutation'
import { path } from '@/api/path'
import { useDisplayMessage } from '@/api/queries/messages'
import { bodyOf, demand, sessionOf } from '@/api/reply'
import type { PhoneRegistration, SignUpRequest, SignUpResponse } from '@/api/types/wire'
import { alert } from '@/platform/alert'
import {
  appsFlyerAnalytics,
  facebookAnalytics,
  firebaseAnalytics,
  logEvent,
} from '@/services/analytics'
import { EnvConfig } from '@/services/config'
import { extractErrorMessage } from '@/services/helpers'
import { apiClient, createClient, newApiClient } from '@/services/http'
import { isSessionOver } from '@/services/session-end'
import {
  type SavedOnboardingProps,
  setIsNewSignUp,
  setSavedOnboardingProps,
  setSurveyUserId,
} from '@/services/settings-store'
import { savePIN, setItemToStorage, setKeychainValues } from '@/services/storage'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'
import { keepSession } from '@/store/user/thunks'
import { useIsSameUser } from '@/store/user/useIsSameUser'

import { login, startSession } from './session'

type CodeRequest = { email?: string; phone?: string; path?: string }
type CodeCheck = { email: string; token: string; type: string }
type PhoneCheck = { authorizationToken: string; token: string; reference: string }

export const AUTH_MUTATION_KEYS = {
  generateOTP: ['generate-otp'],
  resetPassword: ['reset-password'],
  verifyUser: ['verify-user'],
  registerPhoneNumber: ['register-phonenumber'],
  verifyPhoneNumber: ['verify-phonenumber'],
  checkPhoneNumberVerification: ['check-phone-number-verification'],
  signUp: ['sign-up'],
}

/** Knows neither the session nor the device: only the token for this one check. */
const phoneCheckClient = createClient(EnvConfig.NEW_API_BASE_URL)

/** An empty answer says that the number needs no code. */
export async function checkPhoneNumberVerification(phone: string) {
  const reply = await newApiClient.get<{ should_reverify?: boolean } | null>(
    path`/identities/phone_number/${phone}/reverify`,
  )
  return reply.data && bodyOf(reply)
}

export const generateOTP = ({ email, phone, path: kind = 'verify-email' }: CodeRequest) =>
  apiClient.get(path`/auth/${kind}`, { params: { email, phone } })

export async function registerPhoneNumber(owner: { phone: string; country: string }) {
  const { token, identity } = bodyOf(
    await newApiClient.get<PhoneRegistration>('/identities/verification', {
      params: { identity_type: 'phone_number', identifier: owner.phone, country: owner.country },
    }),
  )
  return {
    authorizationToken: demand(token || undefined),
    reference: demand(identity?.verification_metadata?.provider_reference),
  }
}

export const resetPassword = (password: string) =>
  apiClient.patch('/auth/reset-password', { password })

export const signUp = async (account: SignUpRequest) =>
  sessionOf(await newApiClient.post<SignUpResponse>('/users/signup', account))

export const verifyPassword = ({ userID, password }: { userID: number; password: string }) =>
  apiClient.post(path`/users/${userID}/verify-password`, { password })

export const verifyPhoneNumber = ({ authorizationToken, token, reference }: PhoneCheck) =>
  phoneCheckClient.post(
    '/identities/verify',
    { identity_type: 'phone_number', token, reference },
    { headers: { Authorization: `Bearer ${authorizationToken}` } },
  )

export async function verifyUser({ email, token, type }: CodeCheck) {
  const session = bodyOf(
    await apiClient.patch<{ token: string; country: string; name: string }>(
      path`/auth/${type}/${token}`,
      { email },
    ),
  )
  // Nothing may take the session's place but another one.
  demand(session.token || undefined)
  return session
}

export const useCheckPhoneNumberVerification = () =>
  useServerMutation({
    mutationKey: AUTH_MUTATION_KEYS.checkPhoneNumberVerification,
    mutationFn: checkPhoneNumberVerification,
  })

export function useGenerateOtpMutation() {
  const { displaySuccess } = useDisplayMessage()
  return useServerMutation({
    mutationKey: AUTH_MUTATION_KEYS.generateOTP,
    mutationFn: generateOTP,
    onSuccess: () => displaySuccess('Verify Email', 'Verification code sent to your email'),
  })
}

export const useRegisterPhoneNumber = () =>
  useServerMutation({
    mutationKey: AUTH_MUTATION_KEYS.registerPhoneNumber,
    mutationFn: registerPhoneNumber,
  })

const reloadUser = reload(QUERY_KEYS.user)

export const usePhoneNumberVerification = () =>
  useServerMutation({
    mutationKey: AUTH_MUTATION_KEYS.verifyPhoneNumber,
    mutationFn: verifyPhoneNumber,
    onSuccess: async () => {
      await reloadUser()
      logEvent('verify_phone_no')
    },
  })

export const useResetPasswordMutation = () =>
  useServerMutation({
    mutationKey: AUTH_MUTATION_KEYS.resetPassword,
    mutationFn: resetPassword,
  })

/** Also for somebody whose session is over: the password begins a new one, without signing in. */
export function useVerifyPasswordMutation() {
  const { displayError, displaySuccess } = useDisplayMessage()
  const { email } = useAppSelector(selectAppUser)
  const isSameUser = useIsSameUser()

  const provePassword = async (proof: { userID: number; password: string }) => {
    try {
      await verifyPassword(proof)
    } catch (error) {
      if (!email || !isAxiosError(error) || !isSessionOver(error.response?.data)) throw error
      const { token } = await login(email, proof.password)
      if (isSameUser()) await setItemToStorage('sessionToken', token)
    }
  }

  return useMutation({
    mutationFn: provePassword,
    onSuccess: () => {
      displaySuccess('Password verified', 'Successfully verified your password')
      firebaseAnalytics.logEvent('change_pin', { status: 'success' })
    },
    onError: () => {
      displayError('Verification Error', 'Error verifying this request')
      firebaseAnalytics.logEvent('change_pin', { status: 'failed' })
    },
  })
}

/** The token of the answer becomes the session's: it alone proves who sets a new password. */
export function useVerifyUserMutation() {
  const isSameUser = useIsSameUser()
  return useMutation({
    mutationKey: AUTH_MUTATION_KEYS.verifyUser,
    mutationFn: verifyUser,
    onSuccess: (session) => (isSameUser() ? keepSession(session) : undefined),
  })
}

/** The sign-up whose answer got lost: the account may exist since then. */
let unanswered: SignUpRequest | undefined

/** Refused after such a one, it signs in to the account that is there. */
async function createAccount(answers: SavedOnboardingProps) {
  const account = transformSignUpDTO(answers)
  const { unansweredEmail } = answers
  // Before the call: the app may be closed while it runs.
  setSavedOnboardingProps({ unansweredEmail: unansweredEmail ?? account.email_address })
  try {
    return await signUp(account)
  } catch (error) {
    if (isUnconfirmed(error)) {
      unanswered = account
      throw error
    }
    // Any other account, even with the same password, may have another PIN than the one just chosen.
    if (
      unanswered?.email_address === account.email_address &&
      unanswered.transaction_pin === account.transaction_pin
    ) {
      const session = await login(account.email_address, account.password).catch(() => undefined)
      if (session) return session
    }
    setSavedOnboardingProps({ unansweredEmail })
    throw error
  }
}

/**
 * Creates the account. Its session shows once the caller sets the store's token. `openSignIn` is for
 * somebody whose last try may have created it, too.
 */
export function useSignUp(openSignIn: (email: string) => void) {
  const dispatch = useAppDispatch()
  const { displayServerError } = useDisplayMessage()
  return useServerMutation({
    mutationKey: AUTH_MUTATION_KEYS.signUp,
    mutationFn: createAccount,
    onError: (error, { unansweredEmail }) => {
      if (!unansweredEmail || isUnconfirmed(error)) {
        displayServerError(error)
        return
      }
      alert(
        extractErrorMessage(error) || 'Something went wrong',
        `Your last try may have created your account. Sign in as ${unansweredEmail} with the password that you chose then.`,
        [
          { text: 'Cancel', style: 'cancel' },
          { text: 'Sign in', onPress: () => openSignIn(unansweredEmail) },
        ],
      )
    },
    onSuccess: async (session, answers) => {
      unanswered = undefined
      const { country, emailAddress = '', password = '', transactionPin = '' } = answers
      logEvent('signup', { user_id: session.uuid })
      // First, so that attribution knows whose sign-up it is.
      await dispatch(startSession({ ...session, country }, emailAddress))
      appsFlyerAnalytics.logEvent('sign_up')
      facebookAnalytics.logEvent('sign_up')
      // For the sign-in with a fingerprint, as after one with the password.
      await setKeychainValues(emailAddress.trim(), password)
      await savePIN(transactionPin)
      setSavedOnboardingProps()
      setSurveyUserId(session.id)
      setIsNewSignUp(true)
    },
  })
}

const transformSignUpDTO = ({
  firstName = '',
  lastName = '',
  emailAddress = '',
  dateOfBirth = '',
  phoneNumber = '',
  password = '',
  transactionPin = '',
  newsletterSubscribed = true,
}: SavedOnboardingProps): SignUpRequest => ({
  first_name: firstName,
  last_name: lastName,
  email_address: emailAddress.trim(),
  date_of_birth: dateOfBirth,
  phone_number: phoneNumber,
  password,
  transaction_pin: transactionPin,
  newsletter_subscribed: newsletterSubscribed,
})
