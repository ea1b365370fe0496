import { Linking } from 'react-native'

export const links = {
  /** Links that reach the running app. Gives a function that removes the listener. */
  onUrl: (listener: (url: string) => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
  /** The link that opened the app. Later Android gives the latest link instead. */
  initialUrl: () => Linking.getInitialURL().catch(() => null),
  /** Rejects when the phone has no app for the address. */
  open: async (url: string) => {
    await Linking.openURL(url)
  },
}
