import { View } from 'react-native'

import { getComputedHeight } from '@/components/theme'
import { device } from '@/platform/device'

/** Ends a page that scrolls, so that its last content clears the foot of the screen. */
export function Footer({ height }: { height?: number }) {
  return <View style={{ height: getComputedHeight(height || (device.hasNotch ? 20 : 90)) }} />
}
