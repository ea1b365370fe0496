import * as SplashScreen from 'expo-splash-screen'

import { quietly } from './quietly'

export const splash = {
  /** Call it at start; otherwise the splash screen goes with the first, still empty page. */
  keep: () => quietly(SplashScreen.preventAutoHideAsync),
  hide: () => quietly(SplashScreen.hideAsync),
}
