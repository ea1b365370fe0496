import { LinearGradient } from 'expo-linear-gradient'
import type { ViewProps } from 'react-native'

type Props = ViewProps & {
  colors: readonly [string, string, ...string[]]
  /** Where each colour stands, from 0 to 1; evenly spread when absent. */
  locations?: readonly [number, number, ...number[]]
  /** Corners run from 0, 0 to 1, 1. From top to bottom when absent. */
  start?: { x: number; y: number }
  end?: { x: number; y: number }
}

export function Gradient(props: Props) {
  return <LinearGradient {...props} />
}
