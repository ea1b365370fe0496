import { type RefObject, useRef, useState } from 'react'
import type { LayoutChangeEvent, ScrollView, ScrollViewProps } from 'react-native'

import { Icon } from '@/components/icons'
import { Touchable } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { colors } from '@/components/theme/tokens'
import { P } from '@/components/typography'
import { Entrance } from '@/platform/entrance'
import { isCloseToBottom } from '@/services/vocabulary/layout'

type ScrollHandler = NonNullable<ScrollViewProps['onScroll']>
type ScrollMetrics = Parameters<typeof isCloseToBottom>[0]
type ScrollRef = RefObject<Pick<ScrollView, 'scrollToEnd'> | null>

/**
 * A pill that floats over a long page until the user nears its end.
 * The page gives `handleScroll` its scrolling, and `sizeHandlers` lest the pill cover a short page.
 */
export function useScrollLabel({
  scrollRef,
  showScrollLabel = false,
}: {
  scrollRef?: ScrollRef
  showScrollLabel?: boolean
}) {
  const [isVisible, setIsVisible] = useState(showScrollLabel)
  const metrics = useRef<ScrollMetrics>({
    layoutMeasurement: { width: 0, height: 0 },
    contentOffset: { x: 0, y: 0 },
    contentSize: { width: 0, height: 0 },
  })
  const follow = (change: Partial<ScrollMetrics>) =>
    setIsVisible(!isCloseToBottom(Object.assign(metrics.current, change)))

  return {
    renderIndicator: isVisible ? <ScrollLabel scrollRef={scrollRef} /> : null,
    handleScroll:
      (onScroll?: ScrollHandler): ScrollHandler =>
      (event) => {
        onScroll?.(event)
        follow(event.nativeEvent)
      },
    sizeHandlers: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
        follow({ layoutMeasurement: nativeEvent.layout }),
      onContentSizeChange: (width: number, height: number) =>
        follow({ contentSize: { width, height } }),
    },
  }
}

function ScrollLabel({ scrollRef }: { scrollRef?: ScrollRef }) {
  const { theme } = useTheme()
  return (
    <Touchable
      hitSlop={8}
      onPress={() => scrollRef?.current?.scrollToEnd({ animated: true })}
      style={{
        position: 'absolute',
        bottom: 12,
        zIndex: 30,
        height: 30,
        borderRadius: 20,
        alignSelf: 'center',
        flexDirection: 'row',
        alignItems: 'center',
        backgroundColor: theme.primaryColor,
        boxShadow: `3px 5px 10px ${colors.teal001}59`,
      }}
    >
      <Entrance
        animation="zoomIn"
        style={{ flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 }}
      >
        <Icon
          name="grey-down-arrow"
          color="white"
          width={12}
          height={7}
          style={{ marginRight: 10 }}
        />
        <P text="Scroll For More" fontsize={13} fontWeight="400" type="white" />
      </Entrance>
    </Touchable>
  )
}
