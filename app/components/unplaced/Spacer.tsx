/*
 * Puts the same margin on both ends of one axis, so an empty spacer with margin 8 takes up 16.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'

import { spacing } from '@/components/theme'

type SpacerProps = {
  space?: number
  preset?: keyof typeof spacing
  vertical?: boolean
  children?: ReactNode
}

export function Spacer({ space, preset = 'none', vertical = false, children }: SpacerProps) {
  // A preset with a nonzero size wins over space.
  const margin = spacing[preset] || space
  return (
    <View style={vertical ? { marginVertical: margin } : { marginHorizontal: margin }}>
      {children}
    </View>
  )
}
