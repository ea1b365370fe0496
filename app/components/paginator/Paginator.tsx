import Animated, { clamp, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'

import { Box, Touchable } from '@/components/primitives'
import { screenWidth } from '@/components/theme'
import {
  colors,
  type ColorToken,
  radii,
  spacing,
  type SpacingToken,
} from '@/components/theme/tokens'

type Props = {
  /** The number of pages. One dot less is drawn: the cursor stands for the page in view. */
  pageSize: number
  /** How far the pages are scrolled. */
  sliderTranslateX: SharedValue<number>
  /** Whether the latest move went towards the first page. */
  isScrollingBack: SharedValue<boolean>
  /** Makes each mark a button for its page: a mouse cannot swipe. */
  openPage?: (page: number) => void
  itemWidth?: number
  dotSize?: number
  cursorWidth?: number
  dotColor?: ColorToken
  cursorColor?: ColorToken
  spacingValue?: SpacingToken
}

const TOUCH_HEIGHT = 44

/** Shows which of several pages is in view. The cursor follows the finger, and dots make room for it. */
export function Paginator({
  pageSize,
  sliderTranslateX,
  isScrollingBack,
  openPage,
  itemWidth = screenWidth,
  dotSize = 6,
  cursorWidth = 12,
  dotColor = 'teal004',
  cursorColor = 'teal001',
  spacingValue = 's',
}: Props) {
  const gap = spacing[spacingValue]
  const step = dotSize + gap
  const lastPage = Math.max(pageSize - 1, 0)

  const cursorStyle = useAnimatedStyle(() => ({
    zIndex: isScrollingBack.get() ? -1 : 1,
    transform: [{ translateX: clamp(sliderTranslateX.get() / itemWidth, 0, lastPage) * step }],
  }))

  return (
    <Box
      flexDirection="row"
      alignSelf="center"
      gap={gap}
      width={cursorWidth + lastPage * step}
      height={dotSize}
    >
      {Array.from({ length: lastPage }, (_, index) => (
        <Dot
          key={index}
          index={index}
          size={dotSize}
          color={colors[dotColor]}
          room={cursorWidth + gap}
          itemWidth={itemWidth}
          sliderTranslateX={sliderTranslateX}
        />
      ))}
      <Animated.View
        style={[
          {
            position: 'absolute',
            width: cursorWidth,
            height: dotSize,
            borderRadius: radii.s,
            backgroundColor: colors[cursorColor],
          },
          cursorStyle,
        ]}
      />
      {openPage &&
        Array.from({ length: pageSize }, (_, page) => (
          <Touchable
            key={page}
            aria-label={`Page ${page + 1}`}
            // As wide as there is room, around all places where the page's mark may stand.
            style={{
              position: 'absolute',
              left: page * step + (cursorWidth - step) / 2,
              width: step,
              top: (dotSize - TOUCH_HEIGHT) / 2,
              height: TOUCH_HEIGHT,
              zIndex: 2,
            }}
            onPress={() => openPage(page)}
          />
        ))}
    </Box>
  )
}

type DotProps = {
  index: number
  size: number
  color: string
  /** How far it moves aside for the cursor. */
  room: number
  itemWidth: number
  sliderTranslateX: SharedValue<number>
}

function Dot({ index, size, color, room, itemWidth, sliderTranslateX }: DotProps) {
  const style = useAnimatedStyle(() => {
    const passed = clamp(sliderTranslateX.get() / itemWidth - index, 0, 1)
    return { transform: [{ translateX: (1 - passed) * room }] }
  })

  return (
    <Animated.View
      style={[{ width: size, height: size, borderRadius: radii.xl, backgroundColor: color }, style]}
    />
  )
}
