import { type RefObject, useEffect } from 'react'
import { Keyboard, Platform, type ScrollView, TextInput } from 'react-native'

const MARGIN = 16

/** Scrolls to the field with the focus when the keyboard opens over it, as Android does by itself. */
export function useFieldInView(page: RefObject<ScrollView | null>) {
  useEffect(() => {
    if (Platform.OS !== 'ios') return
    const listener = Keyboard.addListener('keyboardDidShow', () => {
      const frame = page.current?.getNativeScrollRef()
      if (!frame) return
      frame.measure((_x, _y, _width, room) => {
        // A field of another page has no place here.
        TextInput.State.currentlyFocusedInput()?.measureLayout(frame, (_left, top, __, height) => {
          const end = top + height + MARGIN
          if (end > room) page.current?.scrollTo({ y: end - room })
        })
      })
    })
    return () => listener.remove()
  }, [page])
}
