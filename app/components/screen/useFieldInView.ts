import { type RefObject, useEffect } from 'react'
import { Keyboard, Platform, type ScrollView, TextInput } from 'react-native'

import { showWhole } from './showWhole'

/** Scrolls to the field with the focus when the keyboard opens over it, as Android does by itself. */
export function useFieldInView(page: RefObject<ScrollView | null>) {
  useEffect(() => {
    if (Platform.OS !== 'ios') return
    const listener = Keyboard.addListener('keyboardDidShow', () =>
      showWhole(TextInput.State.currentlyFocusedInput(), page.current),
    )
    return () => listener.remove()
  }, [page])
}
