import { StyleSheet } from 'react-native'

import giftPending from '@/assets/animations/gift-pending.json'
import { Box } from '@/components/primitives'
import { Entrance } from '@/platform/entrance'
import { MotionPicture } from '@/platform/motionPicture'
import { RemoteImage } from '@/platform/remoteImage'

/** One gift before two others, which reach out behind it. */
export const GiftPicture = () => (
  <Box height={256} justifyContent="center">
    <Entrance animation="zoomIn" style={styles.gifts}>
      <RemoteImage
        source={require('@/assets/images/gift-green.png')}
        style={[styles.behind, { left: -15 }]}
      />
      <RemoteImage
        source={require('@/assets/images/gift-teal.png')}
        style={[styles.behind, { right: -15 }]}
      />
      <RemoteImage source={require('@/assets/images/gift.png')} style={styles.front} />
    </Entrance>
    <MotionPicture autoPlay loop={false} data={giftPending} style={StyleSheet.absoluteFill} />
  </Box>
)

const styles = StyleSheet.create({
  gifts: { alignSelf: 'center', width: 200, height: 200 },
  front: { width: 200, height: 200 },
  behind: { position: 'absolute', bottom: 10, width: 138, height: 138, opacity: 0.8 },
})
