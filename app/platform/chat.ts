import { Freshchat, FreshchatConfig, FreshchatUser, type OnError } from 'react-native-freshchat-sdk'

import { quietly } from './quietly'

let isOn = false
const restoreIdListeners = new Set<() => void>()

export const chat = {
  init: ({ appId, appKey }: { appId: string; appKey: string }) => {
    isOn = Boolean(appId && appKey)
    if (!isOn) return
    quietly(() => {
      Freshchat.init(new FreshchatConfig(appId, appKey))
      Freshchat.addEventListener(Freshchat.EVENT_USER_RESTORE_ID_GENERATED, () =>
        restoreIdListeners.forEach((listener) => listener()),
      )
    })
  },
  /** Like the two calls below it, rejects when the service refuses. */
  setUser: ({ email, firstName }: { email: string; firstName: string }) =>
    accepted((onError) =>
      Freshchat.setUser(Object.assign(new FreshchatUser(), { email, firstName }), onError),
    ),
  setUserProperties: (properties: Record<string, string>) =>
    accepted((onError) => Freshchat.setUserProperties(properties, onError)),
  /** The restore id brings back the user's earlier conversations. */
  identify: (externalId: string, restoreId: string | null) =>
    accepted((onError) => Freshchat.identifyUser(externalId, restoreId, onError)),
  resetUser: () => {
    if (isOn) quietly(() => Freshchat.resetUser())
  },
  getUser: async (): Promise<{ restoreId: string | null }> => {
    if (!isOn) return { restoreId: null }
    try {
      return await new Promise((resolve) => {
        Freshchat.getUser(({ restoreId }) => resolve({ restoreId: restoreId || null }))
      })
    } catch {
      return { restoreId: null }
    }
  },
  /** Shows the user's conversations over the app. */
  open: () => {
    if (isOn) quietly(() => Freshchat.showConversations())
  },
  setPushToken: (token: string) => {
    if (isOn) quietly(() => Freshchat.setPushRegistrationToken(token))
  },
  /** Tells that the service has made a restore id; `getUser` gives it. */
  onRestoreId: (listener: () => void) => {
    restoreIdListeners.add(listener)
    return () => {
      restoreIdListeners.delete(listener)
    }
  },
}

/** The SDK answers these calls only when they fail. It works in order, so a next answer means success. */
async function accepted(call: (onError: OnError) => void) {
  if (!isOn) return
  await new Promise<void>((resolve, reject) => {
    call(({ module, errorMessage }) => reject(new Error(`Chat, ${module}: ${errorMessage}`)))
    Freshchat.getUser(() => resolve())
  })
}
