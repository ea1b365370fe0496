import { StyleSheet } from 'react-native'

import { useTheme } from '@/components/theme/palette'

export function useDashboardTabsStyle() {
  const { theme } = useTheme()
  const item = { flex: 1, alignItems: 'center', justifyContent: 'center' } as const

  const styles = StyleSheet.create({
    tabBar: {
      flexDirection: 'row',
      marginTop: 23,
      borderRadius: 8,
      backgroundColor: theme.tabBackground,
    },
    tabbarItem: { ...item, margin: 10 },
    activeTabItem: {
      ...item,
      padding: 10,
      borderWidth: 1,
      borderColor: theme.tabBackground,
      borderRadius: 8,
      backgroundColor: theme.primarySurface,
    },
    tabDivider: { borderRightWidth: 2, borderRightColor: theme.lightText },
  })

  return { theme, styles }
}
