import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { PixelRatio, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Circle, Text, Touchable } from '@/components/primitives'
import { getComputedHeight, getComputedWidth, screenWidth, shadow } from '@/components/theme'
import { colors } from '@/components/theme/tokens'

export const SEGMENT = PixelRatio.roundToNearestPixel(screenWidth / 5)
export const ICON_SIZE = SEGMENT - 2

type Props = Pick<BottomTabBarProps, 'navigation' | 'state' | 'descriptors'>

/** The focused tab has a dot in place of its label. */
export function CustomTabBar({ navigation, state, descriptors }: Props) {
  const { bottom } = useSafeAreaInsets()
  // On low windows it would reach under the buttons of Android.
  const paddingBottom = Math.max(bottom, getComputedHeight(bottom || 30))

  return (
    <View role="tablist" style={[styles.bar, { paddingBottom }]}>
      {state.routes.map((route, position) => {
        const options = descriptors[route.key]?.options ?? {}
        const label = String(options.tabBarLabel ?? options.title ?? route.name)
        const focused = position === state.index
        const color = focused ? colors['text-black'] : colors.text0004

        const handlePress = () => {
          const { defaultPrevented } = navigation.emit({
            type: 'tabPress',
            target: route.key,
            canPreventDefault: true,
          })
          if (!focused && !defaultPrevented) {
            navigation.navigate(route.name, undefined, { merge: true })
          }
        }

        return (
          <Touchable
            key={route.key}
            role="tab"
            aria-label={options.tabBarAccessibilityLabel ?? label}
            aria-selected={focused}
            testID={options.tabBarButtonTestID}
            style={styles.tab}
            onPress={handlePress}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
          >
            {options.tabBarIcon?.({ focused, color, size: 20 })}
            {focused ? (
              <View style={styles.dot}>
                <Circle size={7} bg="neutral-dark-mode" />
              </View>
            ) : (
              <Text
                variant="label-reg-14-usd"
                color="text0004"
                fontSize={getComputedWidth(12)}
                lineHeight={16}
                mt={4}
                numberOfLines={1}
              >
                {label}
              </Text>
            )}
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: getComputedHeight(12),
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    ...shadow(0, -1, 0, '#E4E7EB', 1),
    elevation: 3,
  },
  tab: { flex: 1, width: ICON_SIZE, alignItems: 'center', justifyContent: 'center' },
  // As high as a label, or the icon would drop when its tab is chosen.
  dot: { height: 20, paddingTop: 8 },
})
