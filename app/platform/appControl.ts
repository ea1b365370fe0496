import { didCrashOnPreviousExecution, getCrashlytics } from '@react-native-firebase/crashlytics'
import { reloadAppAsync } from 'expo'
import { AppRegistry, AppState, BackHandler, Platform } from 'react-native'

import { showClosedPage } from './closedPage'
import { guardDrawing } from './guardDrawing'
import { quietly } from './quietly'

export const appControl = {
  /** Takes the place of the system's own handler, which ends the app. Call it before the app is drawn. */
  onScriptError: (listener: (error: unknown, isFatal: boolean) => void) => {
    const usual = ErrorUtils.getGlobalHandler()
    ErrorUtils.setGlobalHandler((error, isFatal = false) => {
      listener(error, isFatal)
      // It shows developers where the error comes from.
      if (__DEV__) usual(error, isFatal)
    })
    // React keeps errors of drawing from that handler, and phones end the app over them.
    const Guard = guardDrawing((error) => listener(error, true))
    AppRegistry.setWrapperComponentProvider(() => Guard)
    return () => ErrorUtils.setGlobalHandler(usual)
  },
  /** Tells at the next start: a native crash ends the script with the app. */
  onNativeCrash: (listener: (error: unknown) => void) => {
    let isListening = true
    quietly(async () => {
      const hasCrashed = await didCrashOnPreviousExecution(getCrashlytics())
      if (hasCrashed && isListening) listener(new Error('The app crashed when it last ran'))
    })
    return () => {
      isListening = false
    }
  },
  restart: () => quietly(reloadAppAsync),
  exit: () => {
    if (Platform.OS === 'android') BackHandler.exitApp()
    else showClosedPage()
    // The process lives on. Whoever opens the app again expects its first page.
    AppState.addEventListener('change', (state) => {
      if (state === 'active') appControl.restart()
    })
  },
}
