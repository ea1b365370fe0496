import { Animated, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native'

import { Box } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

import { type Percentage, useAnimatedProgress } from './useAnimatedProgress'

type Props = {
  progressStartPoint: Percentage
  progressEndPoint: Percentage
  containerWidth?: DimensionValue
  style?: StyleProp<ViewStyle>
}

/** How far the user is in a wizard. It grows from the last step's width when it first shows. */
export function AnimatedProgressBar({
  progressStartPoint,
  progressEndPoint,
  containerWidth,
  style,
}: Props) {
  const { progressPercent } = useAnimatedProgress(progressStartPoint, progressEndPoint)

  return (
    <Box
      role="progressbar"
      aria-label="Progress"
      aria-valuenow={parseFloat(progressEndPoint)}
      width={containerWidth}
      height={10}
      mb={35}
      borderRadius={20}
      bg="offWhite0003"
      style={style}
    >
      <Animated.View
        style={{
          width: progressPercent,
          height: '100%',
          borderRadius: 20,
          backgroundColor: colors.teal001,
        }}
      />
    </Box>
  )
}
