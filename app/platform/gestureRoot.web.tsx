import { View } from 'react-native'

import type { GestureRoot as Native } from './gestureRoot'

// A browser needs no such frame, and so the app starts without the library.
export const GestureRoot: typeof Native = (props) => <View {...props} />
