import type { RefObject } from 'react'
import type { View } from 'react-native'

/** Phones have no keyboard beside the one on the screen. */
export function useNumberKeys(_pad: RefObject<View | null>, _onKey: (key: string) => void) {}
