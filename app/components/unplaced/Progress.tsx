/*
 * Draws a progress bar as a filled view inside a track, and reports the same progress to screen
 * readers.
 */
import { View } from 'react-native'

import { useTheme } from '@/components/theme/palette'

/** Both widths in percent: the bar's of its parent, the filled part's of the bar. */
type ProgressProps = { progressWidth: number; containerWidth: number }

export function Progress({ progressWidth, containerWidth }: ProgressProps) {
  const { theme } = useTheme()
  const endRadius = progressWidth === containerWidth ? 20 : 0

  // The inner percentage is taken of the track, not of the parent: with containerWidth 80 and
  // progressWidth 50 the fill covers 40% of the parent. Neither number is clamped here, so callers
  // must keep both within range.
  return (
    <View
      role="progressbar"
      aria-label="Progress"
      aria-valuenow={progressWidth}
      style={{
        width: `${containerWidth}%`,
        height: 10,
        marginBottom: 35,
        borderRadius: 20,
        backgroundColor: theme.secondaryButton,
      }}
    >
      <View
        style={{
          width: `${progressWidth}%`,
          height: 10,
          borderTopLeftRadius: 20,
          borderBottomLeftRadius: 20,
          borderTopRightRadius: endRadius,
          borderBottomRightRadius: endRadius,
          backgroundColor: theme.primaryColor,
        }}
      />
    </View>
  )
}
