import type { ColorValue } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'

type ClockIconProps = { width: number; height: number; iconColor?: ColorValue }

/** It shows three o'clock. */
export const ClockIcon = ({ iconColor = '#fff', ...size }: ClockIconProps) => (
  <Svg {...size} viewBox="0 0 18 19" fill="none" stroke={iconColor} strokeLinecap="round">
    <Circle cx={9} cy={9.5} r={6.75} />
    <Path d="M9 5.56V9.5h3.94" strokeLinejoin="round" />
  </Svg>
)
