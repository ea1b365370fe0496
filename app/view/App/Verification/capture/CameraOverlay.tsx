import { StyleSheet } from 'react-native'
import Svg, { Path } from 'react-native-svg'

import { Box, Text } from '@/components/primitives'
import { Gradient } from '@/platform/gradient'

/** The frame over the live camera. */
export const CameraOverlay = ({ preset }: { preset?: 'selfie' | 'document' }) => (
  <Box alignItems="center" pointerEvents="none" style={StyleSheet.absoluteFill}>
    <Gradient
      colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)']}
      locations={[0.7, 1]}
      style={StyleSheet.absoluteFill}
    />
    <Box flex={1} />
    <Box width="100%" maxHeight="100%" aspectRatio={374 / 272}>
      <Svg viewBox="0 0 374 272" width="100%" height="100%">
        <Path d={BRACKETS} stroke="white" strokeWidth={12} strokeLinecap="round" fill="none" />
      </Svg>
    </Box>
    <Box flex={1} justifyContent="center" px="m">
      <Text color="white" textAlign="center">
        {preset === 'selfie'
          ? 'Please ensure you are in the frame'
          : 'Please ensure your ID is in the frame'}
      </Text>
    </Box>
  </Box>
)

/** One for each corner, clockwise. */
const BRACKETS = [
  'M6 31V22a16 16 0 0 1 16-16h9',
  'M343 6h9a16 16 0 0 1 16 16v9',
  'M368 241v9a16 16 0 0 1-16 16h-9',
  'M31 266h-9a16 16 0 0 1-16-16v-9',
].join('')
