import * as Authentication from 'expo-local-authentication'
import { Platform } from 'react-native'

import { quietly } from './quietly'

/** What to tell the user; all other failures mean that the person was not recognised. */
const REASONS: Partial<Record<string, string>> = {
  user_cancel: 'You cancelled the check.',
  app_cancel: 'The check was cancelled.',
  system_cancel: 'The check was cancelled.',
  timeout: 'The check took too long. Please try again.',
  lockout: 'Too many attempts. Lock and unlock your phone, then try again.',
  not_available: 'Your phone cannot check your face or fingerprint right now.',
}

export const biometrics = {
  /** What the phone checks. Rejects when the user has set up nothing. */
  sensor: async () => {
    if (!(await Authentication.isEnrolledAsync())) {
      throw new Error('No face or fingerprint is set up on this phone.')
    }
    if (Platform.OS !== 'ios') return 'Biometrics'
    const types = await Authentication.supportedAuthenticationTypesAsync()
    return types.includes(Authentication.AuthenticationType.FACIAL_RECOGNITION)
      ? 'Face ID'
      : 'Touch ID'
  },
  /** Resolves once the user is recognised, else rejects with a message for them. */
  prompt: async (description: string) => {
    const answer = await Authentication.authenticateAsync({
      promptMessage: description,
      // Who knows the phone's passcode is not thereby the owner of the account.
      disableDeviceFallback: true,
      // Without this text iPhones offer a button that leads nowhere.
      fallbackLabel: '',
    })
    if (!answer.success) {
      throw new Error(REASONS[answer.error] ?? 'We could not recognise you. Please try again.')
    }
  },
  /** Ends a prompt that is still open, so that the next one can start. */
  release: () => {
    // Only Android can do this; on iPhones the prompt always ends by itself.
    if (Platform.OS === 'android') quietly(Authentication.cancelAuthenticate)
  },
}
