import { useState } from 'react'
import Animated from 'react-native-reanimated'

import { Paginator } from '@/components/paginator/Paginator'
import { usePagedScroll } from '@/components/paginator/usePagedScroll'
import { Box } from '@/components/primitives'
import { screenWidth } from '@/components/theme'

import { RenderItem, type Slide } from './RenderItem'

/** The slides side by side, above a dot for each. */
export function Carousel({ slides }: { slides: Slide[] }) {
  const [currentPage, setCurrentPage] = useState(0)
  const { onScroll, position } = usePagedScroll(screenWidth, setCurrentPage)

  return (
    <>
      <Box flex={1} justifyContent="center">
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
          {slides.map((item, index) => (
            <RenderItem
              key={item.body}
              item={item}
              width={screenWidth}
              playItem={index === currentPage}
            />
          ))}
        </Animated.ScrollView>
      </Box>
      <Paginator {...position} pageSize={slides.length} dotColor="teal003" />
    </>
  )
}
