import { GestureHandlerRootView } from 'react-native-gesture-handler'

/** Gestures work inside it alone, so every window of its own needs one. */
export const GestureRoot = GestureHandlerRootView
