import { type ComponentProps, useEffect, useRef } from 'react'

import { Box, Text } from '@/components/primitives'
import { getComputedHeight } from '@/components/theme'
import { MotionPicture } from '@/platform/motionPicture'

type Animation = ComponentProps<typeof MotionPicture>['data']

export type Slide = { title: string; body: string; animation: Animation }

type Props = {
  item: Slide
  width: number
  /** Without it the picture is left out. */
  playItem?: boolean
}

export function RenderItem({ item, width, playItem }: Props) {
  return (
    <Box width={width} px={20}>
      <Box minHeight={120}>
        <Text role="heading" variant="header-h1-24-bold">
          {item.title}
        </Text>
        <Text color="soft-tect" mt="s">
          {item.body}
        </Text>
      </Box>
      <Box height={getComputedHeight(400)} alignItems="center">
        {playItem !== undefined && <Picture animation={item.animation} isPlaying={playItem} />}
      </Box>
    </Box>
  )
}

function Picture({ animation, isPlaying }: { animation: Animation; isPlaying: boolean }) {
  const player = useRef<{ play: () => void; pause: () => void }>(null)

  useEffect(() => {
    if (isPlaying) player.current?.play()
    else player.current?.pause()
  }, [isPlaying])

  return (
    <MotionPicture
      ref={player}
      data={animation}
      autoPlay={false}
      loop={false}
      speed={0.8}
      style={{ height: '100%', aspectRatio: 1 }}
    />
  )
}
