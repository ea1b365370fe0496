import Svg, { Path, type SvgProps } from 'react-native-svg'

import { colors } from '@/components/theme/tokens'

/** A stack of three layers with a red badge. */
export const ErrorIcon = (props: SvgProps) => (
  <Svg width={50} height={52} viewBox="0 0 50 52" fill="none" {...props}>
    <Path
      d="M24.5 8L47.5 19.5L24.5 31L1.5 19.5ZM6.5 27L1.5 29.5L24.5 41L47.5 29.5L42.5 27L24.5 36ZM6.5 37L1.5 39.5L24.5 51L47.5 39.5L42.5 37L24.5 46Z"
      fill={colors.offWhite0004}
      fillOpacity={0.2}
    />
    <Path
      d="M41.5 4a8 8 0 1 0 0 16a8 8 0 1 0 0-16ZM41.5 7.4a1.1 1.1 0 0 1 1.1 1.1v4a1.1 1.1 0 0 1-2.2 0v-4a1.1 1.1 0 0 1 1.1-1.1ZM41.5 14.3a1.2 1.2 0 1 1 0 2.4a1.2 1.2 0 1 1 0-2.4Z"
      fill="#EB5757"
      fillRule="evenodd"
    />
  </Svg>
)
