/*
 * Draws a horizontal list of picture cards and scales each picture by how far the list has been
 * scrolled. The list writes its offset to one shared value, and every card derives its own scale
 * from that value and its index. Since the offset is not React state, scrolling moves the pictures
 * without rendering the list again. The measures are exported so that other rows can use them.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'

import { Box, Text, Touchable } from '@/components/primitives'
import { screenWidth } from '@/components/theme'
import { RemoteImage } from '@/platform/remoteImage'

/**
 * On a screen 400 wide, a card is 252 wide and 349 high.
 */
export const cardSpec = {
  ITEM_WIDTH: 0.63 * screenWidth,
  ITEM_HEIGHT: screenWidth - 51,
  /** From one card to the next. */
  FULL_SIZE: 0.68 * screenWidth + 24,
  SPACING: 12,
}

type SliderItem = {
  /** Differs from card to card. */
  title: string
  subtitle: string
  /** An address, or a picture of the app. */
  illustration: string | number
  /**
   * Drawn only if the slider was also given hasIcon.
   */
  icon?: ReactNode
  onClick: () => void
}

type Props = { data: SliderItem[]; hasIcon?: boolean }

/** Cards side by side, whose pictures grow as they come into the middle. */
export function SliderComp({ data, hasIcon = false }: Props) {
  // Owned by the list and only read by the cards.
  const scrolledBy = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrolledBy.set(contentOffset.x))

  return (
    <Animated.FlatList
      horizontal
      data={data}
      keyExtractor={({ title }) => title}
      showsHorizontalScrollIndicator={false}
      snapToInterval={cardSpec.FULL_SIZE}
      decelerationRate="fast"
      scrollEventThrottle={16}
      onScroll={onScroll}
      renderItem={({ item, index }) => (
        <Card item={item} index={index} hasIcon={hasIcon} scrolledBy={scrolledBy} />
      )}
    />
  )
}

type CardProps = {
  item: SliderItem
  index: number
  hasIcon: boolean
  scrolledBy: SharedValue<number>
}

function Card({ item, index, hasIcon, scrolledBy }: CardProps) {
  const { title, subtitle, illustration, icon, onClick } = item
  const pictureStyle = useAnimatedStyle(() => {
    // The stops are the offsets of the previous, this and the next card. With a FULL_SIZE of 296,
    // the card at index 2 has stops 296, 592 and 888: its scale is 1 at 296, 1.1 at 444 and 1.2 at
    // 592. Clamping keeps it at 1 further out, and the card at index 0 starts out enlarged.
    const stops = [index - 1, index, index + 1].map((place) => place * cardSpec.FULL_SIZE)
    return { transform: [{ scale: interpolate(scrolledBy.get(), stops, [1, 1.2, 1], 'clamp') }] }
  })

  // The picture comes first so that icon and text are painted over it. The card's hidden overflow
  // cuts off what grows beyond its edge, and the automatic top margin pushes the text to the
  // bottom.
  return (
    <Touchable style={styles.card} onPress={onClick}>
      <Animated.View style={[StyleSheet.absoluteFill, pictureStyle]}>
        <RemoteImage
          source={typeof illustration === 'string' ? { uri: illustration } : illustration}
          style={styles.picture}
        />
      </Animated.View>
      {hasIcon && icon}
      <Box bg="primary" p="m" mt={{ custom: 'auto' }}>
        <Text color="white" fontSize={17}>
          {title}
        </Text>
        <Text color="white" fontSize={14}>
          {subtitle}
        </Text>
      </Box>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: {
    width: cardSpec.ITEM_WIDTH,
    height: cardSpec.ITEM_HEIGHT,
    margin: cardSpec.SPACING,
    borderRadius: 12,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
})
