import { chat } from '@/platform/chat'
import { errorReports } from '@/platform/errorReports'
import { EnvConfig } from '@/services/config'
import { fetchItemFromStorage, removeItemFromStorage, setItemToStorage } from '@/services/storage'

const RESTORE_ID_KEY = 'fresh-chat-restore-id'
const USER_ID_KEY = 'fresh-chat-user-id'

chat.onRestoreId(() => void keepRestoreId())

export function initFreshChat() {
  chat.init({ appId: EnvConfig.FRESH_CHAT_APP_ID, appKey: EnvConfig.FRESH_CHAT_APP_KEY })
}

/** Tells the chat who has signed in, so that the user finds earlier conversations again. */
export async function setUserProperty(user: { id: number; email: string; firstName: string }) {
  const userId = String(user.id)
  await forgetOtherChatUser(userId)

  setUserProperties({ id: userId })
  chat.setUser({ email: user.email, firstName: user.firstName }).catch(errorReports.capture)
  chat.identify(userId, await getFreshChatRestoreID()).catch(errorReports.capture)
}

/** Otherwise the chat would go on with the conversations of whoever used this phone before. */
export async function forgetOtherChatUser(userId: string) {
  if ((await fetchItemFromStorage(USER_ID_KEY)) === userId) return
  chat.resetUser()
  await removeItemFromStorage(RESTORE_ID_KEY)
  await setItemToStorage(USER_ID_KEY, userId)
}

export function setUserProperties(properties: Record<string, string>) {
  chat.setUserProperties(properties).catch(errorReports.capture)
}

async function keepRestoreId() {
  const { restoreId } = await chat.getUser()
  if (restoreId) await saveFreshChatRestoreID(restoreId)
}

export const showConversationList = () => chat.open()
export const setToken = (token: string) => chat.setPushToken(token)

export const getFreshChatRestoreID = async () =>
  (await fetchItemFromStorage(RESTORE_ID_KEY)) || null
export const saveFreshChatRestoreID = (id: string) => setItemToStorage(RESTORE_ID_KEY, id)
