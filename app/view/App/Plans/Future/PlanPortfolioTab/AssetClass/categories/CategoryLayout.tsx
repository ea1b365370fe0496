import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'

import { Box } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = { width: number; children: ReactNode }

/** A page of a category. What scrolls out at its top goes under a shadow. */
export function CategoryLayout({ width, children }: Props) {
  const scrolled = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.y))
  const shadow = useAnimatedStyle(() => ({
    opacity: interpolate(scrolled.get(), [50, 60], [0, 1], 'clamp'),
  }))

  return (
    // In browsers each page stands in a column, which it may not outgrow.
    <Box width={width} flexShrink={1}>
      <Animated.ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={{ paddingTop: 16, paddingBottom: 50 }}
      >
        {children}
      </Animated.ScrollView>
      <Animated.View style={[styles.shadow, shadow]} />
    </Box>
  )
}

const styles = StyleSheet.create({
  shadow: {
    position: 'absolute',
    top: -40,
    width: '80%',
    height: 40,
    alignSelf: 'center',
    backgroundColor: colors.white,
    boxShadow: `0px 3px 30px ${colors.text0004}66`,
    pointerEvents: 'none',
  },
})
