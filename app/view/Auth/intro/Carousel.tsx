import type { ComponentProps } from 'react'
import Animated from 'react-native-reanimated'

import { screenWidth } from '@/components/theme'

import { RenderItem, type Slide } from './RenderItem'

type Props = {
  data: Slide[]
  currentPage: number
  onScroll: ComponentProps<typeof Animated.ScrollView>['onScroll']
}

export function Carousel({ data, currentPage, onScroll }: Props) {
  return (
    <Animated.ScrollView
      horizontal
      pagingEnabled
      // So that the arrow keys turn the pages.
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      style={{ flexGrow: 0 }}
    >
      {data.map((item, index) => (
        <RenderItem
          key={item.body}
          item={item}
          width={screenWidth}
          playItem={index === currentPage}
        />
      ))}
    </Animated.ScrollView>
  )
}
