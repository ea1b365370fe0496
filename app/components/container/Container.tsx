import { type ReactNode, use } from 'react'
import { KeyboardAvoidingView, StatusBar, StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { Text } from '@/components/primitives'
import { AboveTabBar } from '@/components/screen/tab-bar'
import { useTheme } from '@/components/theme/palette'
import { Entrance, type EntranceName } from '@/platform/entrance'
import { AppConstants } from '@/services/config'

type ContainerProps = {
  children?: ReactNode
  backgroundColor?: string
  animation?: EntranceName
}

/** The frame of older screens; newer ones stand in `Screen`. */
export function Container({ children, backgroundColor, animation = 'fadeIn' }: ContainerProps) {
  const { theme } = useTheme()
  const isAboveTabBar = use(AboveTabBar)

  return (
    <Entrance animation={animation} duration={900} style={styles.frame}>
      <SafeAreaView
        edges={isAboveTabBar ? ['top', 'left', 'right'] : undefined}
        style={[styles.frame, { backgroundColor: backgroundColor ?? theme.primarySurface }]}
      >
        <StatusBar barStyle="dark-content" />
        {AppConstants.IS_TEST_MODE && (
          <Text
            color="white"
            textAlign="center"
            backgroundColor={{ custom: 'red' }}
            paddingVertical={2}
          >
            TEST MODE (v{AppConstants.APP_VERSION})
          </Text>
        )}
        <KeyboardAvoidingView behavior="padding" style={styles.frame}>
          {children}
        </KeyboardAvoidingView>
      </SafeAreaView>
    </Entrance>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1 } })
