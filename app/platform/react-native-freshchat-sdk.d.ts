/** The package brings no types. These are the parts that the app uses. */
declare module 'react-native-freshchat-sdk' {
  type OnError = (error: { module: string; errorMessage: string }) => void

  export class FreshchatConfig {
    constructor(appId: string, appKey: string)
  }

  export class FreshchatUser {
    email: string | null
    firstName: string | null
  }

  export const Freshchat: {
    EVENT_USER_RESTORE_ID_GENERATED: string
    init: (config: FreshchatConfig) => void
    setUser: (user: FreshchatUser, onError: OnError) => void
    setUserProperties: (properties: Record<string, string>, onError: OnError) => void
    identifyUser: (externalId: string, restoreId: string | null, onError: OnError) => void
    resetUser: () => void
    getUser: (callback: (user: { restoreId?: string | null }) => void) => void
    showConversations: () => void
    setPushRegistrationToken: (token: string) => void
    addEventListener: (type: string, listener: () => void) => void
  }
}
