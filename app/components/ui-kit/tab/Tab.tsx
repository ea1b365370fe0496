import { cloneElement, type ReactElement, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'

import { Later } from '@/components/page/Later'
import { getComputedWidth } from '@/components/theme'
import { colors } from '@/components/theme/tokens'
import { typeface } from '@/components/theme/typeface'
import { Pager, type PagerRoute, PagerTabBar } from '@/platform/pager'

type TabProps = {
  routes: PagerRoute[]
  /** The page of each route. It is also given `jumpTo`, which opens the tab of a key. */
  components: { key: string; component: ReactElement<{ jumpTo?: (key: string) => void }> }[]
  /** Called with the first tab's index too. */
  getCurrentIndex: (index: number) => void
  /** The tab to begin with. */
  customIndex?: number
  swipeEnabled?: boolean
  disableTabPress?: boolean
}

export function Tab({
  routes,
  components,
  getCurrentIndex,
  customIndex = 0,
  swipeEnabled,
  disableTabPress = false,
}: TabProps) {
  const [index, setIndex] = useState(customIndex)
  useEffect(() => {
    getCurrentIndex(index)
  }, [index, getCurrentIndex])

  return (
    <Later>
      <Pager
        routes={routes}
        index={index}
        onIndexChange={setIndex}
        swipeEnabled={swipeEnabled}
        renderScene={({ route, jumpTo }) => {
          const page = components.find(({ key }) => key === route.key)
          return page && cloneElement(page.component, { jumpTo })
        }}
        renderTabBar={(props) => (
          <PagerTabBar
            {...props}
            options={Object.fromEntries(
              routes.map(({ key }) => [key, { labelStyle: styles.label }]),
            )}
            activeColor={colors.teal001}
            inactiveColor={colors.offWhite0004}
            style={styles.bar}
            tabStyle={styles.tab}
            indicatorStyle={styles.indicator}
            onTabPress={(event) => disableTabPress && event.preventDefault()}
          />
        )}
      />
    </Later>
  )
}

const styles = StyleSheet.create({
  bar: { backgroundColor: '#fff', boxShadow: '0px 2px 20px rgba(53, 71, 89, 0.15)' },
  tab: { paddingHorizontal: 0 },
  label: {
    ...typeface({ fontFamily: 'TomatoGrotesk-Medium', fontWeight: '700' }),
    fontSize: getComputedWidth(15),
    textAlign: 'center',
    textTransform: 'capitalize',
  },
  indicator: {
    width: 41,
    height: 3,
    marginHorizontal: 'auto',
    borderTopLeftRadius: 9,
    borderTopRightRadius: 9,
    backgroundColor: colors.teal001,
  },
})
