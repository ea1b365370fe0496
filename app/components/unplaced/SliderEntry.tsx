/*
 * Draws one slide of a carousel and moves it with the scroll. Both animated styles read the shared
 * scroll position and turn it into a distance from this slide's resting place, counted in slides,
 * so they follow the finger without a React render.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'

import { colors } from '@/components/theme/tokens'
import { Header, P } from '@/components/typography'
import { RemoteImage } from '@/platform/remoteImage'

import { itemWidth, slideHeight, slideInset } from './carousel-sizes'

export type SlideItem = {
  /** A picture of the app, or the address of one. */
  illustration: number | string
  icon?: ReactNode
  title: string
  subtitle: string
  onClick: () => void
}

/**
 * Each slide carries half of this as a margin on either side, so it takes up itemWidth + 20, which
 * is STEP. The animation divides by STEP, so margins and STEP must change together.
 */
const GAP = 20
/** From one slide to the next. */
export const STEP = itemWidth + GAP

/** How far the picture reaches out of its slide on either side. */
const REACH = itemWidth * 0.35

type Props = {
  data: SlideItem
  index: number
  /** How far the carousel is scrolled. */
  scrollX: SharedValue<number>
  onSlideClick: () => void
}

export function SliderEntry({ data, index, scrollX, onSlideClick }: Props) {
  const { illustration, icon, title, subtitle } = data

  // The distance is 0 at rest and capped at 1, so neighbours and slides further off look alike:
  // opacity 0.7 and scale 0.94. Halfway, at 0.5, they are 0.85 and 0.97.
  const slideStyle = useAnimatedStyle(() => {
    const distance = Math.min(Math.abs(scrollX.get() / STEP - index), 1)
    return { opacity: 1 - 0.3 * distance, transform: [{ scale: 1 - 0.06 * distance }] }
  })
  // The sign matters here: as the slide leaves by one STEP to the left, its picture shifts REACH
  // to the right, and so appears to move more slowly. Clamping stops it at REACH, beyond which its
  // edge would enter the slide.
  const pictureStyle = useAnimatedStyle(() => ({
    transform: [
      {
        translateX: interpolate(
          scrollX.get() / STEP - index,
          [-1, 1],
          [-REACH, REACH],
          Extrapolation.CLAMP,
        ),
      },
    ],
  }))

  return (
    <Animated.View style={slideStyle}>
      <Pressable role="button" aria-label={title} style={styles.slide} onPress={onSlideClick}>
        <View style={styles.content}>
          <Animated.View style={[styles.picture, pictureStyle]}>
            <RemoteImage
              source={typeof illustration === 'string' ? { uri: illustration } : illustration}
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
          <View style={styles.icon}>{icon}</View>
          <View style={styles.caption}>
            <Header text={title} fontsize={18} type="white" style={{ marginBottom: 7 }} />
            <P
              text={subtitle}
              fontsize={14}
              type="white"
              fontWeight="400"
              style={{ marginBottom: 8 }}
            />
          </View>
        </View>
      </Pressable>
    </Animated.View>
  )
}

/**
 * The picture overhangs the content by REACH on both sides, and the content's hidden overflow
 * clips it. At a full shift one edge lies exactly on the content's edge, so no white shows.
 */
const styles = StyleSheet.create({
  slide: {
    width: itemWidth,
    height: slideHeight,
    marginHorizontal: GAP / 2,
    paddingHorizontal: slideInset,
    paddingBottom: 18,
  },
  content: { flex: 1, borderRadius: 8, overflow: 'hidden', backgroundColor: 'white' },
  picture: { position: 'absolute', top: 0, bottom: 0, left: -REACH, right: -REACH },
  icon: { position: 'absolute', top: 20, left: 15, right: 15 },
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: 10,
    backgroundColor: colors.teal001,
  },
})
