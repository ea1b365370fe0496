import Svg, { Path, type SvgProps } from 'react-native-svg'

type Props = Pick<SvgProps, 'width' | 'height' | 'stroke' | 'strokeWidth'>

export const ArrowRightIcon = ({ width, height, stroke = '#fff', strokeWidth }: Props) => (
  <Svg width={width} height={height} viewBox="0 0 17 15" fill="none">
    <Path
      d="M1 7.5h15M9.5 1l6.5 6.5L9.5 14"
      stroke={stroke}
      strokeWidth={strokeWidth || 1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
