import Svg, { Circle } from 'react-native-svg'

import { Box, Circle as Disc, Text } from '@/components/primitives'
import { shadows } from '@/components/theme/tokens'
import { Entrance } from '@/platform/entrance'

import { ASSET_CLASS_STYLES } from './asset-class-styles'

type Props = {
  /** By the names of the classes. */
  mix: { name: string; percentage: number }[]
  innerRadius: number
  outerRadius: number
  /** Stands in the middle. */
  emoji: string
}

/** White lines between the segments. */
const GAP = 3

/** How a plan's money is spread, as a ring. */
export function MixDonut({ mix, innerRadius, outerRadius, emoji }: Props) {
  const radius = (innerRadius + outerRadius) / 2
  const length = 2 * Math.PI * radius
  const shown = mix.filter(({ percentage }) => percentage > 0)
  const total = shown.reduce((sum, { percentage }) => sum + percentage, 0)
  const gap = shown.length > 1 ? GAP : 0

  return (
    <Box alignItems="center" justifyContent="center">
      <Entrance animation="zoomIn" duration={500}>
        <Svg width={2 * outerRadius} height={2 * outerRadius}>
          {shown.map(({ name, percentage }, position) => {
            const before = shown.slice(0, position).reduce((sum, each) => sum + each.percentage, 0)
            const arc = Math.max(0, (percentage / total) * length - gap)
            return (
              <Circle
                key={name}
                cx={outerRadius}
                cy={outerRadius}
                r={radius}
                fill="none"
                stroke={ASSET_CLASS_STYLES[name]?.color}
                strokeWidth={outerRadius - innerRadius}
                strokeDasharray={[arc, length - arc]}
                transform={`rotate(${(before / total) * 360 - 90} ${outerRadius} ${outerRadius})`}
              />
            )
          })}
        </Svg>
      </Entrance>
      <Disc size={56} position="absolute" bg="white" boxShadow={shadows.raised}>
        <Text fontSize={20} containsEmoji>
          {emoji}
        </Text>
      </Disc>
    </Box>
  )
}
