/*
 * Shows one of two waiting views in a modal for as long as isLoading is true. It keeps no state
 * and offers no way to close it, so the parent has to reset the flag when the request fails as
 * well as when it succeeds.
 */
import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native'

import loadingDots from '@/assets/animations/loading-dots.json'
import { getComputedHeight } from '@/components/theme'
import { useTheme } from '@/components/theme/palette'
import { P } from '@/components/typography'
import { MotionPicture } from '@/platform/motionPicture'

type Props = {
  isLoading: boolean
  /** A white page with an animation, or a panel over the screen. */
  loaderType?: 'custom' | 'default'
  /** For the white page. */
  loaderText?: string
}

/** Covers the screen while a request runs. */
export function Loader({
  isLoading,
  loaderType = 'custom',
  loaderText = 'Hold on while we process your request',
}: Props) {
  const { theme } = useTheme()

  // The modal is transparent so that the screen stays visible around the panel. The custom page
  // hides the screen through its own white background, which fills the modal because of flex: 1.
  // loaderText reaches that page only, while the panel's wording is fixed.
  return (
    <Modal transparent visible={isLoading} aria-label="Loading">
      {loaderType === 'custom' ? (
        <View style={[styles.middle, styles.page]}>
          <MotionPicture autoPlay loop data={loadingDots} style={styles.animation} />
          <P text={loaderText} type="primary" fontWeight="300" />
        </View>
      ) : (
        <View style={styles.middle}>
          <View style={[styles.panel, { backgroundColor: theme.primarySurface }]}>
            <P text="Please wait" fontsize={17} fontWeight="400" />
            <ActivityIndicator aria-hidden color={theme.primaryColor} />
          </View>
        </View>
      )}
    </Modal>
  )
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  page: { padding: '5%', backgroundColor: 'white' },
  animation: { width: 200, height: getComputedHeight(200) },
  panel: {
    width: '90%',
    height: 150,
    gap: 12,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0px 2px 20px rgba(53, 71, 89, 0.15)',
  },
})
