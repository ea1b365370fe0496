import type { RefObject } from 'react'
import type { View } from 'react-native'
import { captureRef } from 'react-native-view-shot'

export const screenshot = {
  /** Gives the address of the picture. Rejects when the view is not on the screen. */
  capture: (view: RefObject<View | null>, options: { format: 'png'; quality: number }) =>
    captureRef(view, options),
}
