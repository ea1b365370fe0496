import Svg, { Path } from 'react-native-svg'
import { encode } from 'uqr'

import { colors } from '@/components/theme/tokens'

/** Whole points keep the edges sharp. */
const MODULE = 6

export function QrCode({ text }: { text: string }) {
  const { data, size } = encode(text, { border: 0 })
  const squares = data.flatMap((row, y) =>
    row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')),
  )

  return (
    <Svg
      role="img"
      aria-label="The address as a QR code"
      width={size * MODULE}
      height={size * MODULE}
      viewBox={`0 0 ${size} ${size}`}
    >
      <Path d={squares.join('')} fill={colors['neutral-dark-mode']} />
    </Svg>
  )
}
