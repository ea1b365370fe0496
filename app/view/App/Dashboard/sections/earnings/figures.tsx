import type { ReactNode } from 'react'
import { PixelRatio } from 'react-native'

import { Bleed, Box, Divider, Text } from '@/components/primitives'
import { screenWidth } from '@/components/theme'
import { colors } from '@/components/theme/tokens'

const RULE = { custom: `${colors.teal004}40` }

/** Of a row of figures, in points. */
const ROOM = screenWidth - 64
const LETTER_WIDTH = 0.58

/**
 * The size at which figures stand side by side without being cut. Large as they are, they do not grow
 * with the phone's letters, for which the card has no room.
 */
export const fitFigures = (size: number, ...figures: string[]) =>
  Math.min(size, ROOM / (LETTER_WIDTH * (figures.join('').length + 2))) / PixelRatio.getFontScale()

type FigureProps = { value: string; label: string; size: number }

export const Figure = ({ value, label, size }: FigureProps) => (
  <Box alignItems="center" gap={2}>
    <Text variant="bold-18" color="white" fontSize={size} numberOfLines={1}>
      {value}
    </Text>
    <Text variant="body-12-regular" fontSize={11} letterSpacing={0.6} color="teal003">
      {label}
    </Text>
  </Box>
)

type FigureRowProps = { children: ReactNode[]; height: number; isEven?: boolean }

/** Two figures with a rule between them, or one alone. */
export const FigureRow = ({ children: [left, right], height, isEven = false }: FigureRowProps) => (
  // Long amounts need more than the card's margins leave them.
  <Bleed horizontal={17}>
    <Divider color={RULE} mx={17} />
    <Box flexDirection="row" alignItems="center" height={height}>
      {left && (
        <Box flexGrow={1} flexBasis={isEven ? 0 : 'auto'}>
          {left}
        </Box>
      )}
      {left && right ? <Box width={1} height={height - 44} bg={RULE} /> : null}
      {right && (
        <Box flexGrow={1} flexBasis={isEven ? 0 : 'auto'}>
          {right}
        </Box>
      )}
    </Box>
  </Bleed>
)
