import { Platform, StyleSheet } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { Easing, SlideInUp } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Icon } from '@/components/icons'
import { Box, Text } from '@/components/primitives'
import { colors, motion } from '@/components/theme/tokens'
import { RemoteImage } from '@/platform/remoteImage'

import { toastFrame } from './toastFrame'
import { useSwipeAway } from './useSwipeAway'

type Props = { title: string; message: string; onSwipeAway: () => void }

/** A white card at the top of the screen. */
export function TopNotification({ title, message, onSwipeAway }: Props) {
  const insets = useSafeAreaInsets()
  const { gesture, style } = useSwipeAway('up', onSwipeAway)
  const marginTop = Platform.OS === 'ios' ? Math.max(30, insets.top) : insets.top

  return (
    <Animated.View
      entering={SlideInUp.duration(1000).easing(Easing.bezier(...motion.settle))}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
    >
      <GestureDetector gesture={gesture}>
        <Animated.View role="alert" style={[styles.card, { marginTop }, style]}>
          <RemoteImage
            source={require('@/assets/images/toast-background.jpg')}
            style={[StyleSheet.absoluteFill, styles.picture]}
          />
          <Box px={20} py={11}>
            <Box flexDirection="row" alignItems="center" gap={8}>
              <Icon name="mic" size={16} />
              <Text variant="button-15-bold" flex={1}>
                {title}
              </Text>
            </Box>
            <Text variant="body-13-regular" mt={10}>
              {message}
            </Text>
          </Box>
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  card: { ...toastFrame, borderWidth: 1, borderColor: colors.offWhite0003 },
  picture: { borderRadius: 4 },
})
