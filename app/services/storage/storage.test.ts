import { keychain } from '@/platform/keychain'
import { textStorage } from '@/platform/textStorage'

import {
  clearAllData,
  fetchItemFromStorage,
  fetchKeychainValues,
  getPIN,
  savePIN,
  setItemToStorage,
} from '.'

test('the fallback stands for a missing entry, not for an empty or unreadable one', async () => {
  expect(await fetchItemFromStorage('loginOption', 'password')).toBe('password')
  await setItemToStorage('loginOption', '')
  expect(await fetchItemFromStorage('loginOption', 'password')).toBe('')
  jest.spyOn(textStorage, 'get').mockRejectedValueOnce(new Error('Disk is broken'))
  expect(await fetchItemFromStorage('loginOption', 'password')).toBeUndefined()
})

test('the session token moves from plain storage to the keychain', async () => {
  await textStorage.set('sessionToken', 'old')
  expect(await fetchItemFromStorage('sessionToken')).toBe('old')
  expect(await keychain.get('kovafund-session-token-service')).toMatchObject({ password: 'old' })
  expect(await textStorage.get('sessionToken')).toBeNull()

  deviceAnswers.keychain = { set: () => new Promise(() => {}) }
  void setItemToStorage('sessionToken', 'new')
  expect(await fetchItemFromStorage('sessionToken')).toBe('new')
  delete deviceAnswers.keychain
})

test('credentials are found in the unnamed entry too, the PIN is not', async () => {
  await keychain.set('ada@kova.example', 'secret', 'unnamed')
  expect(await fetchKeychainValues()).toMatchObject({ username: 'ada@kova.example' })
  expect(await getPIN()).toBe(false)
})

test('clearing removes every text and the session, but not the PIN', async () => {
  await savePIN('123456')
  await savePIN('')
  await setItemToStorage('country', 'NG')
  await setItemToStorage('sessionToken', 'token')

  await clearAllData()

  expect(await textStorage.allKeys()).toEqual([])
  expect(await fetchItemFromStorage('sessionToken')).toBeUndefined()
  expect(await keychain.get('kovafund-session-token-service')).toBe(false)
  expect(await getPIN()).toMatchObject({ password: '123456' })
})
