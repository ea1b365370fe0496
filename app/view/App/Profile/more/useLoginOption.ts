import { useEffect, useState } from 'react'
import { Platform } from 'react-native'

import { quietly } from '@/platform/quietly'
import { firebaseAnalytics, logEvent } from '@/services/analytics'
import { setHasPin } from '@/services/settings-store'
import { fetchItemFromStorage, getPIN, setItemToStorage } from '@/services/storage'

const KEY = 'loginOption'
const ORIGIN = { origin_screen_name: 'More' }

/** How the user signs in: by "password", "pin" or "biometrics". What the phone has stored counts. */
export function useLoginOption() {
  const [loginOption, setLoginOption] = useState('password')

  const show = (stored?: string) => {
    if (stored) setLoginOption(stored)
  }
  useEffect(() => void fetchItemFromStorage(KEY).then(show), [])

  const togglePin = async () => {
    const stored = await fetchItemFromStorage(KEY)
    await setItemToStorage(KEY, stored === 'pin' ? 'password' : 'pin')
    show(await fetchItemFromStorage(KEY))
  }

  const toggleBiometrics = async () => {
    const stored = await fetchItemFromStorage(KEY)
    if (stored === 'biometrics') {
      await setItemToStorage(KEY, 'password')
      firebaseAnalytics.logEvent('remove_biometric_login', ORIGIN)
    } else {
      await setItemToStorage(KEY, 'biometrics')
      const method = Platform.OS === 'ios' ? 'face_id' : 'fingerprint'
      logEvent('set_biometric_login', { ...ORIGIN, method })
      if (await getPIN()) setHasPin(true)
    }
    show(await fetchItemFromStorage(KEY))
  }

  return {
    loginOption,
    togglePin: () => quietly(togglePin),
    toggleBiometrics: () => quietly(toggleBiometrics),
  }
}
