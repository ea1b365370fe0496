import { keychain } from '@/platform/keychain'
import { quietly } from '@/platform/quietly'
import { textStorage } from '@/platform/textStorage'

const SERVICE = 'kovafund-session-token-service'

/** What was written last, or read first; undefined until then. */
let held: string | null | undefined

/** Takes the place of `textStorage` for the session's token, which belongs into the keychain. */
export const tokenStorage = {
  /** Every request asks for it, so the keychain is read only once. */
  get: async (key: string) => {
    if (held !== undefined) return held

    const plain = await textStorage.get(key)
    const entry = plain === null && (await keychain.get(SERVICE))
    // Unless somebody has signed in meanwhile.
    if (held === undefined) {
      held = entry ? entry.password : plain
      // Older versions of the app kept it in plain storage.
      if (plain !== null) quietly(() => tokenStorage.set(key, plain))
    }
    return held
  },
  set: async (key: string, token: string) => {
    held = token
    await keychain.set(key, token, SERVICE)
    await textStorage.remove(key)
  },
  remove: async (key: string) => {
    held = null
    await Promise.all([keychain.remove(SERVICE), textStorage.remove(key)])
  },
}
