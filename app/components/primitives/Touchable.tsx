import type { ComponentProps, ReactNode } from 'react'
import { Platform, Pressable, type StyleProp, View, type ViewStyle } from 'react-native'

export type TouchableProps = Omit<ComponentProps<typeof Pressable>, 'style' | 'children'> & {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A button of any look, dimmed while pressed. (`TouchableOpacity` drops `role` on phones.) */
export function Touchable({ style, children, hitSlop, ...props }: TouchableProps) {
  return (
    <Pressable
      role="button"
      hitSlop={hitSlop}
      {...props}
      style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
    >
      {Platform.OS === 'web' && hitSlop ? <Margin size={hitSlop} /> : null}
      {children}
    </Pressable>
  )
}

/** What `hitSlop` is on phones: room around a button that belongs to it. */
function Margin({ size }: { size: NonNullable<TouchableProps['hitSlop']> }) {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof size === 'number' ? { top: size, bottom: size, left: size, right: size } : size
  return (
    <View
      style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }}
    />
  )
}
