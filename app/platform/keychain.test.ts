import { keychain } from '@/platform/keychain'

test('secrets come back until they are forgotten, and never reach the log', async () => {
  await keychain.set('pin', '135790', 'pin-service')
  await keychain.set('ada@example.com', 'old', 'password-service')
  await keychain.set('ada@example.com', 'new', 'password-service')
  expect(await keychain.get('pin-service')).toEqual({ username: 'pin', password: '135790' })
  expect(await keychain.get('password-service')).toMatchObject({ password: 'new' })
  expect(await keychain.get()).toBe(false)

  await keychain.remove('pin-service')
  expect(await keychain.get('pin-service')).toBe(false)
  expect(JSON.stringify(globalThis.deviceLog)).not.toMatch(/135790|new/)
})
