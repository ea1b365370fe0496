import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'

import { Touchable } from '@/components/primitives'
import { P } from '@/components/typography'
import { Pager, type PagerRoute } from '@/platform/pager'
import { hapticFeedback } from '@/services/vocabulary/hapticFeedback'

import { useDashboardTabsStyle } from './useDashboardTabsStyle'

type Props = {
  /** Read once. */
  tabRoutes: PagerRoute[]
  tabComponents: { key: string; component?: ReactNode; func?: ComponentType }[]
  /** Both are told of the first tab too. */
  getCurrentRoute?: (route: PagerRoute) => void
  getIndex?: (index: number) => void
  /** Draws the pages from `func` instead of `component`. */
  useSceneMap?: boolean
}

/** Pages side by side, changed by a swipe or by the titles above them. */
export function Tabs({
  tabRoutes,
  tabComponents,
  getCurrentRoute,
  getIndex,
  useSceneMap = false,
}: Props) {
  const { theme, styles } = useDashboardTabsStyle()
  const [routes] = useState(tabRoutes)
  const [index, setIndex] = useState(0)

  const report = useEffectEvent(() => {
    const route = routes[index]
    if (route) getCurrentRoute?.(route)
    getIndex?.(index)
  })
  useEffect(() => report(), [index])

  // A line parts two titles that are both idle.
  const hasDivider = (position: number) =>
    position < routes.length - 1 && position !== index && position + 1 !== index

  return (
    <Pager
      routes={routes}
      index={index}
      onIndexChange={setIndex}
      renderScene={({ route }) => {
        const page = tabComponents.find(({ key }) => key === route.key)
        return useSceneMap ? page?.func && <page.func /> : page?.component
      }}
      renderTabBar={() => (
        <View role="tablist" style={styles.tabBar}>
          {routes.map(({ key, title }, position) => (
            <Touchable
              key={key}
              role="tab"
              aria-selected={position === index}
              style={[
                position === index ? styles.activeTabItem : styles.tabbarItem,
                hasDivider(position) && styles.tabDivider,
              ]}
              onPress={() => {
                hapticFeedback()
                setIndex(position)
              }}
            >
              <P
                text={title}
                fontsize={13}
                fontWeight="400"
                style={{ color: position === index ? theme.primaryColor : theme.tertiaryColor }}
              />
            </Touchable>
          ))}
        </View>
      )}
    />
  )
}
