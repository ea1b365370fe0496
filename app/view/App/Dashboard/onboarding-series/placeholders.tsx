import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'

import loadingDots from '@/assets/animations/loading-dots.json'
import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { getComputedHeight, getComputedWidth } from '@/components/theme'
import type { ColorToken } from '@/components/theme/tokens'
import { Bones } from '@/platform/bones'
import { MotionPicture } from '@/platform/motionPicture'

export const PLAYER_HEIGHT = getComputedHeight(296)

type FrameProps = { bg: ColorToken; arrow: ReactNode; children: ReactNode }

/** Takes the room of the player, with its way back. */
function Frame({ bg, arrow, children }: FrameProps) {
  const navigation = useNavigation()

  return (
    <Box height={PLAYER_HEIGHT} bg={bg} p={20}>
      <Touchable
        aria-label="Back"
        hitSlop={16}
        style={{ alignSelf: 'flex-start' }}
        onPress={() => navigation.goBack()}
      >
        {arrow}
      </Touchable>
      <Box flex={1} alignItems="center" justifyContent="center">
        {children}
      </Box>
    </Box>
  )
}

const plainArrow = <Icon name="left-arrow-plain" size={getComputedWidth(13.33)} />

export const SkeletonVideo = () => (
  <Frame bg="neutral-grey" arrow={plainArrow}>
    <MotionPicture
      autoPlay
      loop
      data={loadingDots}
      style={{ width: getComputedWidth(44), height: getComputedHeight(33) }}
    />
    <Text color="soft-tect">Please wait</Text>
  </Frame>
)

export const NoVideo = () => (
  <Frame bg="neutral-grey" arrow={plainArrow}>
    <Text color="soft-tect">Choose a video</Text>
  </Frame>
)

export const VideoError = ({ onReload }: { onReload: () => void }) => (
  <Frame bg="neutral-dark-mode" arrow={<Icon name="left-arrow-grey" size={36} />}>
    <Icon name="play-error" width={34} height={41} />
    <Text color="white" mt="m">
      Oops! There was a playback error
    </Text>
    <Touchable hitSlop={12} onPress={onReload}>
      <Text color="white" mt="s" textDecorationLine="underline">
        Reload
      </Text>
    </Touchable>
    <Text variant="number-12" color="white" position="absolute" bottom={0} left={0}>
      00:00 / 00:00
    </Text>
  </Frame>
)

const BAR = { height: 12, borderRadius: 6 }

export const SkeletonList = () => (
  <Bones
    isLoading
    layout={['first', 'second', 'third'].map((key) => ({
      key,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 18,
      height: getComputedHeight(123),
      paddingHorizontal: 20,
      children: [
        { key: 'picture', width: getComputedWidth(128), height: 96, borderRadius: 8 },
        {
          key: 'words',
          gap: 8,
          children: [
            { key: 'title', width: getComputedWidth(151), ...BAR },
            { key: 'duration', width: getComputedWidth(101), ...BAR },
          ],
        },
      ],
    }))}
  />
)
