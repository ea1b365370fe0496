/*
 * Gives the pill switch the theme's colours and a smaller size.
 */
import type { StyleProp, ViewStyle } from 'react-native'

import { useTheme } from '@/components/theme/palette'
import { PillSwitch } from '@/components/ui-kit/switch/PillSwitch'

type SwitchProps = {
  'aria-label': string
  value: boolean
  onValueChange: (value: boolean) => void
  disabled?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

export function Switch({ containerStyle, ...props }: SwitchProps) {
  const { theme } = useTheme()

  // The scale comes last, so it replaces a transform in containerStyle. Scaling changes only the
  // drawing: the switch still takes up its full size in the layout.
  return (
    <PillSwitch
      {...props}
      trackColor={{ false: theme.inactiveText, true: theme.primaryColor }}
      thumbColor={theme.primarySurface}
      style={[containerStyle, { transform: [{ scale: 0.8 }] }]}
    />
  )
}
