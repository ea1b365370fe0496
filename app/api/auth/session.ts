import { queryClient } from '@/api/cache/query-client'
import { useServerMutation } from '@/api/cache/useServerMutation'
import { sessionOf } from '@/api/reply'
import type { LoginResponse } from '@/api/types/people'
import { links } from '@/platform/links'
import { appsFlyerAnalytics } from '@/services/analytics'
import { hasFollowedLinks } from '@/services/followed-links'
import { apiClient } from '@/services/http'
import { deepLinkingPrefixes } from '@/services/link-prefixes'
import { setHasPin } from '@/services/settings-store'
import {
  removeItemFromStorage,
  removePIN,
  savePIN,
  setItemToStorage,
  setKeychainValues,
} from '@/services/storage'
import { useAppDispatch } from '@/store/hooks'
import type { AppThunk } from '@/store/types'
import { setUserId, updateUser } from '@/store/user/actions'
import type { UserId } from '@/store/user/reducer'
import { selectUserId } from '@/store/user/selectors'

/** Somebody waits for these with the form in front of them. */
const PATIENCE = { timeout: 30_000 }

export const login = async (email: string, password: string) =>
  sessionOf(await apiClient.post<LoginResponse>('/auth/login', { email, password }, PATIENCE))

export const pinLogin = async (email: string, pin: string) =>
  sessionOf(await apiClient.post<LoginResponse>('/auth/pin-login', { email, pin }, PATIENCE))

export function useLoginMutation() {
  const dispatch = useAppDispatch()

  return useServerMutation({
    mutationKey: ['loginUser'],
    mutationFn: ({ email, password }: { email: string; password: string }) =>
      login(email.trim(), password),
    onSuccess: async (session, { email, password }) => {
      await dispatch(startSession(session, email))
      await setKeychainValues(email.trim(), password)
    },
  })
}

export function usePinLoginMutation() {
  const dispatch = useAppDispatch()

  return useServerMutation({
    mutationKey: ['pinLoginUser'],
    mutationFn: ({ email, pin }: { email: string; pin: string }) => pinLogin(email, pin),
    onSuccess: async (session, { email, pin }) => {
      await dispatch(startSession(session, email))
      // It may have been changed on another phone.
      await savePIN(pin)
      setHasPin(true)
    },
  })
}

type Session = Omit<LoginResponse, 'country'> & { country?: string }

/** What the first requests need. The session shows once the caller sets the store's token. */
export const startSession =
  ({ id, token, uuid, country }: Session, email: string): AppThunk<unknown> =>
  async (dispatch, getState) => {
    const formerId = selectUserId(getState())
    if (latestLink?.userId && String(latestLink.userId) !== String(id)) forgetLink()
    // Requests of the last session may have ended after it, and left their answers here.
    queryClient.clear()
    dispatch(setUserId(id))
    // The next sign-in by PIN needs it, and the profile may come without.
    dispatch(updateUser({ email: email.trim() }))
    void setItemToStorage('sessionToken', token)
    if (country) void setItemToStorage('country', country)
    appsFlyerAnalytics.setUserId(uuid)
    if (String(formerId) !== String(id)) await forgetFingerprint()
  }

/** The former person's would open the account of the next one, and pay with the former one's PIN. */
async function forgetFingerprint() {
  setHasPin(false)
  await Promise.all([removePIN(), removeItemFromStorage('loginOption')])
}

type Link = {
  url: string | Promise<string | null>
  since: number
  /** Whom it has reached, if somebody was signed in. */
  userId?: UserId | null
}

/** The one that opened the app or reached it last, until somebody has seen where it leads. */
let latestLink: Link | undefined

/** Until the first start is over: the next one is not that of a reload. */
let isReloaded = hasFollowedLinks

/** For each start: on Android the script may outlive the app's window, which another link opens anew. */
export function noteStart() {
  latestLink = isReloaded ? undefined : { url: links.initialUrl(), since: Date.now() }
  isReloaded = false
}

/** For the next sign-in: often a link brings back somebody whose session ends just then. */
export function rememberLink(url: string, userId?: UserId | null) {
  latestLink = { url, userId, since: Date.now() }
}

export function forgetLink() {
  latestLink = undefined
}

/** For the end of a session: only a link of the last minute may have come too late for it. */
export function forgetOldLink() {
  if (latestLink && Date.now() - latestLink.since > 60_000) forgetLink()
}

/** Follows the link that has brought the user to the app, running or not. */
export async function handleDeepLink(openPath: (path: string) => void) {
  const link = latestLink
  forgetLink()
  try {
    const url = await link?.url
    const prefix = deepLinkingPrefixes.find((each) => url?.startsWith(each))
    const path = prefix && url?.slice(prefix.length)
    if (path) openPath(path.startsWith('/') ? path : `/${path}`)
  } catch {
    // Old links lead to places that are gone: the user stays on the home screen.
  }
}
