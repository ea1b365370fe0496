import { useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'

import { colors, spacing } from '@/components/theme/tokens'

import { PageFailure } from './PageFailure'
import { PanelButton } from './PanelButton'
import { staysInPage } from './staysInPage'

type Props = {
  /** Read once: a change in the middle of a payment must not load the page again. */
  source: { uri: string; method?: 'POST'; headers?: Record<string, string>; body?: string }
  color?: string
  /** Tells the address at which the provider hands the user back. It is not loaded. */
  isEnd: (url: string) => boolean
  onEnd: (url: string) => void
  /** The user gave up on the page, or it failed. `wasOpen` tells that they may have paid by then. */
  onLeave: (wasOpen: boolean) => void
}

/** A payment provider's own page. An empty address, from a build without one, shows as a failure. */
export function HostedPage({ source, color = colors.primary, isEnd, onEnd, onLeave }: Props) {
  const [firstSource] = useState(source)
  const wasOpen = useRef(false)
  const hasEnded = useRef(false)

  const endOnce = (end: () => void) => {
    if (!hasEnded.current) end()
    hasEnded.current = true
  }
  const leave = () => endOnce(() => onLeave(wasOpen.current))

  const failure = (
    <PageFailure text="We couldn’t open the payment page" button="Close" onPress={leave} />
  )
  if (!firstSource.uri) return failure

  const handleNavigation = ({ url }: { url: string }) => {
    if (!isEnd(url)) return staysInPage(url)
    endOnce(() => onEnd(url))
    return false
  }

  return (
    <View style={styles.page}>
      {/* The way out of a page that hangs. */}
      <View style={styles.bar}>
        <PanelButton text="Close" look="plain" onPress={leave} />
      </View>
      <WebView
        source={firstSource}
        // Android would load what opens in a new window, as a bank's check may, where nobody sees it.
        setSupportMultipleWindows={false}
        originWhitelist={['*']}
        startInLoadingState
        renderLoading={() => (
          <ActivityIndicator aria-label="Loading" style={StyleSheet.absoluteFill} color={color} />
        )}
        renderError={() => failure}
        onLoad={() => {
          wasOpen.current = true
        }}
        onShouldStartLoadWithRequest={handleNavigation}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { alignItems: 'flex-end', paddingHorizontal: spacing.s },
})
