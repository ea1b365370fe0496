import type { ViewStyle } from 'react-native'

import { commonStyles } from '@/components/theme'

export const toastFrame: ViewStyle = {
  position: 'absolute',
  top: 10,
  left: 0,
  right: 0,
  justifyContent: 'center',
  marginHorizontal: 17,
  backgroundColor: '#fff',
  borderRadius: 5,
  ...commonStyles.shadow,
}
