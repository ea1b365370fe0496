import { type RefObject, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import type { TextInput, TextInputProps } from 'react-native'

import { caret } from '@/platform/caret'

type Edit = { text: string; charactersBehind: number; isForwards: boolean }

/** Only browsers say where the caret is after an edit, and which key deletes. */
type BrowserEvent = { target?: { selectionEnd?: number | null }; inputType?: string }

/**
 * A text that its owner puts in order while the user types, as amounts get their groups, would lose
 * the caret to its end. Here the caret stays before the characters that it stood before.
 */
export function useKeptCaret(
  input: RefObject<TextInput | null>,
  { value, onChange, onSelectionChange }: TextInputProps,
) {
  const charactersBehind = useRef(0)
  // What the input holds. Phones report the caret of an edit before its text is drawn.
  const held = useRef('')
  // Held as state, because an owner who refuses the edit draws nothing anew.
  const [edit, setEdit] = useState<Edit>()

  useLayoutEffect(() => {
    held.current = value ?? ''
  })

  const restoreCaret = useEffectEvent((last: Edit) => {
    if (value !== undefined && value !== last.text) {
      caret.moveTo(input.current, findCaret(value, last))
    }
  })
  useLayoutEffect(() => {
    if (edit) restoreCaret(edit)
  }, [edit])

  return {
    onChange: (event: Parameters<NonNullable<typeof onChange>>[0]) => {
      onChange?.(event)
      const { text } = event.nativeEvent
      held.current = text
      const { target, inputType } = event.nativeEvent as BrowserEvent
      setEdit({
        text,
        charactersBehind:
          typeof target?.selectionEnd === 'number'
            ? text.length - target.selectionEnd
            : charactersBehind.current,
        isForwards: inputType === 'deleteContentForward',
      })
    },
    onSelectionChange: (event: Parameters<NonNullable<typeof onSelectionChange>>[0]) => {
      onSelectionChange?.(event)
      charactersBehind.current = held.current.length - event.nativeEvent.selection.end
    },
  }
}

function findCaret(value: string, { charactersBehind, isForwards }: Edit) {
  const position = Math.max(0, value.length - charactersBehind)
  // Behind a comma the delete key would take nothing but the comma, which comes back at once.
  return !isForwards && value[position - 1] === ',' ? position - 1 : position
}
