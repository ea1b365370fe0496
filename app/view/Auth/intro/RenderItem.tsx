import { type ComponentProps, useEffect, useRef } from 'react'

import { Box, Text } from '@/components/primitives'
import { getComputedHeight } from '@/components/theme'
import { MotionPicture } from '@/platform/motionPicture'

export type Slide = {
  title: string
  body: string
  animation: ComponentProps<typeof MotionPicture>['data']
}

type Props = { item: Slide; width: number; playItem: boolean }

export function RenderItem({ item, width, playItem }: Props) {
  const picture = useRef<{ play: () => void; pause: () => void }>(null)

  useEffect(() => {
    if (playItem) picture.current?.play()
    else picture.current?.pause()
  }, [playItem])

  return (
    <Box width={width} px={20}>
      <Box height={120}>
        <Text role="heading" variant="header-h1-24-bold">
          {item.title}
        </Text>
        <Text color="soft-tect" mt="s">
          {item.body}
        </Text>
      </Box>
      <MotionPicture
        ref={picture}
        data={item.animation}
        autoPlay={false}
        loop={false}
        speed={0.8}
        style={{ height: getComputedHeight(400), alignSelf: 'center', aspectRatio: 1 }}
      />
    </Box>
  )
}
