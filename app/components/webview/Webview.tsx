import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { screenHeight } from '@/components/theme'
import { useTheme } from '@/components/theme/palette'
import { WebPage } from '@/platform/webPage'

const LONGEST_WAIT = 90_000

/** A page of the web, with a spinner until it is there for the first time. */
export function Webview({ uri, onLoadEnd }: { uri: string; onLoadEnd?: () => void }) {
  const { theme } = useTheme()
  const [isLoading, setIsLoading] = useState(true)

  useEffect(() => {
    const timer = setTimeout(() => setIsLoading(false), LONGEST_WAIT)
    return () => clearTimeout(timer)
  }, [])

  const handleLoadEnd = () => {
    setIsLoading(false)
    onLoadEnd?.()
  }

  return (
    <View style={styles.frame}>
      <WebPage uri={uri} onLoadEnd={handleLoadEnd} />
      {isLoading && (
        <View style={styles.spinner}>
          <ActivityIndicator aria-label="Loading" size="large" color={theme.primaryColor} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  spinner: {
    position: 'absolute',
    top: screenHeight / 2 - 30,
    left: 0,
    right: 0,
    height: 30,
    alignItems: 'center',
    pointerEvents: 'none',
  },
})
