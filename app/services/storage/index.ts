import { keychain } from '@/platform/keychain'
import { textStorage } from '@/platform/textStorage'
import { EnvConfig } from '@/services/config'

import { tokenStorage } from './token-storage'

const TOKEN_KEY = 'sessionToken'

const storageOf = (key: string) => (key === TOKEN_KEY ? tokenStorage : textStorage)

export function setItemToStorage(key: string, value: string) {
  return orNothing(() => storageOf(key).set(key, value))
}

/** Gives the fallback when there is no entry, but not when the storage fails. */
export function fetchItemFromStorage(key: string, fallback?: string) {
  return orNothing(async () => (await storageOf(key).get(key)) ?? fallback)
}

export function removeItemFromStorage(key: string) {
  return orNothing(() => storageOf(key).remove(key))
}

/** Removes all texts, the saved store among them. The one function here that can reject. */
export async function clearAllData() {
  await Promise.all([
    textStorage.allKeys().then((keys) => textStorage.removeMany(keys)),
    tokenStorage.remove(TOKEN_KEY),
  ])
}

/** Without a user name or a password the earlier entry stays. */
export async function setKeychainValues(
  username: string,
  password: string,
  service = EnvConfig.EMAIL_PASSWORD_SERVICE,
) {
  if (username && password) await orNothing(() => keychain.set(username, password, service))
}

export function fetchKeychainValues(service = EnvConfig.EMAIL_PASSWORD_SERVICE) {
  return orNothing(async () => {
    const credentials = await keychain.get(service)
    // Older versions of the app saved the e-mail address and password without a name.
    const mayBeUnnamed = service === 'kovafund-email-password-service'
    return credentials || !mayBeUnnamed ? credentials : keychain.get()
  })
}

export function removeKeychainValues(service: string) {
  return orNothing(() => keychain.remove(service))
}

export const getPIN = () => fetchKeychainValues(EnvConfig.PIN_SERVICE)
export const savePIN = (pin: string) => setKeychainValues('pin', pin, EnvConfig.PIN_SERVICE)
export const removePIN = () => removeKeychainValues(EnvConfig.PIN_SERVICE)

/** For one that the server has accepted: the PIN stored here may have been changed on another phone. */
export async function renewPIN(pin: string) {
  if (await getPIN()) await savePIN(pin)
}

/** A phone whose storage fails is one that has stored nothing. */
async function orNothing<Result>(access: () => Promise<Result>) {
  try {
    return await access()
  } catch {
    return undefined
  }
}
