import type { TextInputProps } from 'react-native'

/** For a `TextInput` without an `onSubmitEditing` of its own. On phones its key closes the keyboard. */
export const enterKey: Pick<TextInputProps, 'onSubmitEditing' | 'blurOnSubmit'> = {}

/** For the button that a form is sent with. */
export const mainButton = {}
