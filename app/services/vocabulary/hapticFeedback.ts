import { Platform } from 'react-native'

import { haptics } from '@/platform/haptics'

/** A light knock under the finger. Android phones have their own for touches. */
export function hapticFeedback() {
  if (Platform.OS === 'ios') haptics.trigger('impactMedium')
}
