/*
 * Shows a letter of two pages in a sheet: a greeting, then a preview of the video series. The
 * horizontal scroll position drives everything that changes gradually, namely ground colour,
 * picture, spacing and paginator, through shared values. The page number is React state and
 * decides only which buttons appear. The letter never hides itself; its buttons call back to the
 * owner, who controls visibility.
 */
import { useRef, useState } from 'react'
import { Image, ScrollView, StyleSheet } from 'react-native'
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated'

import { Button } from '@/components/buttons/Button'
import { Paginator } from '@/components/paginator/Paginator'
import { usePagedScroll } from '@/components/paginator/usePagedScroll'
import { screenWidth } from '@/components/theme'
import { colors } from '@/components/theme/tokens'
import { Entrance } from '@/platform/entrance'
import { Sheet } from '@/platform/sheet'

import { IntroSlide, SeriesSlide } from './slides'

/**
 * Leaves 16 free on either side of the centred letter. Slides, scroll steps and all the ranges
 * below build on this one value, so they have to change together.
 */
const WIDTH = screenWidth - 32

type Props = {
  isVisible: boolean
  close: () => void
  watchSeries: () => void
  /** Once the letter has left the screen. */
  onHidden: () => void
}

/** Greets a new user, once. */
export function WelcomeLetterModal({ isVisible, onHidden, ...actions }: Props) {
  // A press on the backdrop counts as closing. onHidden stays with the sheet, while the remaining
  // two callbacks go on to the letter.
  return (
    <Sheet
      visible={isVisible}
      aria-label="Welcome to Kova"
      backdropColor="#000"
      backdropOpacity={0.6}
      animationIn="fadeIn"
      animationOut="fadeOut"
      outDuration={300}
      onBackdrop={actions.close}
      onHidden={onHidden}
    >
      <Letter {...actions} />
    </Sheet>
  )
}

function Letter({ close, watchSeries }: Pick<Props, 'close' | 'watchSeries'>) {
  const list = useRef<Animated.ScrollView>(null)
  const [page, setPage] = useState(0)
  // The page is set through this hook alone. The Next button merely scrolls, so a tap and a swipe
  // reach the second page by the same route.
  const { onScroll, position } = usePagedScroll(WIDTH, setPage)
  const { sliderTranslateX } = position

  // The range expects 0 on the first page and WIDTH on the second, with the colours blending in
  // between.
  const groundStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      sliderTranslateX.get(),
      [0, WIDTH],
      [colors.teal004, colors.background],
    ),
  }))
  // Fades the picture out to uncover the ground colour behind it. Halfway between the pages the
  // opacity is 0.5, and clamping keeps it between 0 and 1.
  const pictureStyle = useAnimatedStyle(() => ({
    opacity: interpolate(sliderTranslateX.get(), [0, WIDTH], [1, 0], 'clamp'),
  }))
  // The gap above the paginator shrinks from 46 to 18 and measures 32 halfway. The short timing
  // smooths the steps between scroll events.
  const spaceStyle = useAnimatedStyle(() => ({
    height: withTiming(interpolate(sliderTranslateX.get(), [0, WIDTH], [46, 18], 'clamp'), {
      duration: 50,
    }),
  }))

  // The page is the key of the button row, so a page change mounts the row anew and its entrance
  // plays for the new buttons. The scroll view stays mounted throughout, which keeps the ref valid
  // for Next.
  return (
    <Animated.View style={[styles.letter, groundStyle]}>
      <Animated.View style={[StyleSheet.absoluteFill, pictureStyle]}>
        <Image source={require('@/assets/images/welcome-bg.jpg')} style={styles.ground} />
      </Animated.View>
      <Animated.ScrollView
        ref={list}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {/* On short screens each scrolls by itself. */}
        <ScrollView style={styles.slide} showsVerticalScrollIndicator={false}>
          <IntroSlide />
        </ScrollView>
        <ScrollView style={styles.slide} showsVerticalScrollIndicator={false}>
          <SeriesSlide width={WIDTH} watchSeries={watchSeries} />
        </ScrollView>
      </Animated.ScrollView>
      <Animated.View style={spaceStyle} />
      <Paginator
        {...position}
        pageSize={2}
        itemWidth={WIDTH}
        dotSize={5}
        cursorColor="text-black"
        dotColor="offWhite0004"
      />
      <Entrance key={page} style={styles.buttons}>
        {page === 0 ? (
          <Button
            text="Next"
            style={styles.button}
            onPress={() => list.current?.scrollTo({ x: WIDTH, animated: true })}
          />
        ) : (
          <>
            <Button
              preset="transparent"
              text="Skip for now"
              textStyle={styles.label}
              style={[styles.button, styles.outlined]}
              onPress={close}
            />
            <Button
              text="Watch series"
              textStyle={styles.label}
              style={styles.button}
              onPress={watchSeries}
            />
          </>
        )}
      </Entrance>
    </Animated.View>
  )
}

/**
 * The height limit keeps a margin on short screens, where the slides scroll within the letter.
 * Hidden overflow clips the picture to the rounded corners. The buttons drop their side padding so
 * that two fit next to each other.
 */
const styles = StyleSheet.create({
  letter: {
    width: WIDTH,
    maxHeight: '94%',
    marginVertical: 'auto',
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: 16,
  },
  slide: { width: WIDTH },
  ground: { width: '100%', height: '100%' },
  buttons: { flexDirection: 'row', gap: 12, padding: 24 },
  button: { flex: 1, paddingHorizontal: 0 },
  label: { paddingHorizontal: 0 },
  outlined: { paddingVertical: 16, borderWidth: 1, borderColor: colors.lightStroke },
})
