import type { RefObject } from 'react'
import type { TextInput } from 'react-native'

/** Whether the field shows a text that its owner has not heard of. On phones it always hears. */
export const useIsAutofilled = (_input: RefObject<TextInput | null>): boolean => false
