import type { TextInput } from 'react-native'

export const caret = {
  moveTo: (input: TextInput | null, position: number) => input?.setSelection(position, position),
}
