import type { ComponentProps, ReactNode } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

export type TouchableProps = Omit<ComponentProps<typeof Pressable>, 'style' | 'children'> & {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A button of any look, dimmed while pressed. (`TouchableOpacity` drops `role` on phones.) */
export function Touchable({ style, ...props }: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...props}
      style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
    />
  )
}
