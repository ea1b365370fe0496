import type { ViewStyle } from 'react-native'

import { themeColors } from '@/components/theme/palette'

/** For the card, and for the grey shape in its place. */
export const cardFrame: ViewStyle = {
  borderRadius: 12,
  backgroundColor: themeColors.light.primarySurface,
  boxShadow: '0px 12px 32px rgba(0, 0, 0, 0.2)',
}
