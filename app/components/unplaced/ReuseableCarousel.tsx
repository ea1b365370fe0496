import { View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'

import { sliderWidth } from './carousel-sizes'
import { type SlideItem, SliderEntry, STEP } from './SliderEntry'

/** Slides that come to rest one by one. Their pictures move more slowly than they do. */
export function ReuseableCarousel({ data }: { data: SlideItem[] }) {
  const scrollX = useSharedValue(0)
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x))

  return (
    <View style={{ marginVertical: 30 }}>
      <Animated.FlatList
        horizontal
        // Browsers know only the first, phones prefer the second.
        pagingEnabled
        snapToInterval={STEP}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        data={data}
        keyExtractor={({ title }) => title}
        renderItem={({ item, index }) => (
          <SliderEntry data={item} index={index} scrollX={scrollX} onSlideClick={item.onClick} />
        )}
        contentContainerStyle={{ paddingVertical: 10, paddingRight: sliderWidth - STEP }}
      />
    </View>
  )
}
