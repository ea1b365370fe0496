import type { StyleProp, ViewStyle } from 'react-native'

import { useTheme } from '@/components/theme/palette'
import { PillSwitch } from '@/components/ui-kit/switch/PillSwitch'
import { hapticFeedback } from '@/services/vocabulary/hapticFeedback'

type Props = {
  'aria-label': string
  value: boolean
  /** Called without the new value: the caller turns its own around. */
  onValueChange: () => void
  disabled?: boolean
  isLoading?: boolean
  style?: StyleProp<ViewStyle>
}

export function Switch({ value, onValueChange, style, ...props }: Props) {
  const { theme } = useTheme()

  return (
    <PillSwitch
      {...props}
      value={value}
      onValueChange={() => {
        hapticFeedback()
        onValueChange()
      }}
      trackColor={{ false: theme.lightGrey, true: theme.primaryColor }}
      thumbColor={value ? theme.primarySurface : '#f4f3f4'}
      style={[{ transform: [{ scale: 0.8 }] }, style]}
    />
  )
}
