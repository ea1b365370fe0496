import { type ReactElement, type ReactNode, useState } from 'react'
import { Platform, useWindowDimensions, View } from 'react-native'
import { TabBar, type TabBarProps, TabView } from 'react-native-tab-view'

import { ownSwipes } from '@/platform/ownSwipes'
import { Reachable } from '@/platform/reachable'

export type PagerRoute = { key: string; title: string }

/** What `renderTabBar` receives and `PagerTabBar` needs. */
export type PagerBarProps<Route extends PagerRoute> = Pick<
  TabBarProps<Route>,
  'jumpTo' | 'layout' | 'navigationState' | 'options' | 'position'
>

type Props<Route extends PagerRoute> = {
  routes: Route[]
  index: number
  onIndexChange: (index: number) => void
  renderScene: (props: { route: Route; jumpTo: (key: string) => void }) => ReactNode
  renderTabBar: (props: PagerBarProps<Route>) => ReactElement
  swipeEnabled?: boolean
}

// The focus can reach the page that comes before it has arrived: a browser would scroll there, too.
const unscrollable = Platform.select({ web: { overflow: 'clip' } as object })

/** Pages side by side under a tab bar, changed by a swipe or by the tabs. */
export function Pager<Route extends PagerRoute>({
  routes,
  index,
  onIndexChange,
  renderScene,
  ...props
}: Props<Route>) {
  const { width } = useWindowDimensions()
  // Browsers draw the page that comes, too, until they tell which one has stayed.
  const [isMoving, setIsMoving] = useState(false)
  // Spares the pages a first layout without a width.
  return (
    <View style={{ flex: 1 }} {...ownSwipes}>
      <TabView
        navigationState={{ routes, index }}
        initialLayout={{ width }}
        renderScene={(scene) => (
          <Reachable when={isMoving || scene.route.key === routes[index]?.key}>
            {renderScene(scene)}
          </Reachable>
        )}
        onSwipeStart={() => setIsMoving(true)}
        onIndexChange={onIndexChange}
        // Unlike the above, also tells of a swipe that leads back to where it began.
        onTabSelect={() => setIsMoving(false)}
        style={unscrollable}
        {...props}
      />
    </View>
  )
}

/** `onTabPress` may call `preventDefault` to stay on the page. */
export const PagerTabBar = TabBar
