import type { ReactNode } from 'react'
import { ActivityIndicator, type ColorValue, StyleSheet, View } from 'react-native'

import { getComputedWidth } from '@/components/theme'
import { controls } from '@/components/theme/tokens'

export const buttonFrame = {
  height: controls.height,
  borderRadius: controls.radius,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
} as const

/** For the label of every button. */
export const buttonLabel = {
  fontFamily: 'DMSans-Bold',
  fontSize: getComputedWidth(16),
  textAlign: 'center',
} as const

type Props = { isLoading: boolean; spinnerColor?: ColorValue; children: ReactNode }

/** Under the spinner the content keeps its place, so that the button keeps its size and its name. */
export function ButtonContent({ isLoading, spinnerColor, children }: Props) {
  if (!isLoading) return children
  return (
    <>
      <View style={styles.hidden}>{children}</View>
      <ActivityIndicator aria-hidden color={spinnerColor} style={StyleSheet.absoluteFill} />
    </>
  )
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } })
