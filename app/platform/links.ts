import { Linking } from 'react-native'

// Read at once: later Android gives the latest link instead.
const initialUrl = Linking.getInitialURL().catch(() => null)

export const links = {
  /** Links that reach the running app. Gives a function that removes the listener. */
  onUrl: (listener: (url: string) => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
  /** The link that started the app. */
  initialUrl: () => initialUrl,
  /** Rejects when the phone has no app for the address. */
  open: async (url: string) => {
    await Linking.openURL(url)
  },
}
