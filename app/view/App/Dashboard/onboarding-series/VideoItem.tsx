import { StyleSheet } from 'react-native'

import type { OnboardingVideo } from '@/api/onboarding-series'
import { Box, Text, Touchable } from '@/components/primitives'
import { getComputedHeight, getComputedWidth } from '@/components/theme'
import { RemoteImage } from '@/platform/remoteImage'

import { toDurationText } from './toDurationText'

type Props = { video: OnboardingVideo; selected: boolean; onSelect: () => void }

export const VideoItem = ({ video, selected, onSelect }: Props) => (
  <Touchable onPress={onSelect}>
    <Box
      flexDirection="row"
      alignItems="center"
      gap={18}
      p={20}
      bg={selected ? 'offWhite0003' : 'background'}
    >
      <RemoteImage source={{ uri: video.thumbnailUrl }} priority="high" style={styles.picture} />
      <Box flex={1}>
        <Text variant="tab-17-reg">{video.title}</Text>
        <Text color={selected ? 'primary' : 'soft-tect'}>
          {selected ? 'Now Playing' : toDurationText(video.displayDuration)}
        </Text>
      </Box>
    </Box>
  </Touchable>
)

const styles = StyleSheet.create({
  picture: { width: getComputedWidth(128), height: getComputedHeight(96), borderRadius: 8 },
})
