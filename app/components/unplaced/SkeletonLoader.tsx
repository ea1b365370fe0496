import { Entrance } from '@/platform/entrance'
import { Gradient } from '@/platform/gradient'

type Props = { width: number; height: number; borderRadius: number }

/** A pulsing grey shape along the foot of its parent, in place of content that is still loading. */
export function SkeletonLoader(shape: Props) {
  return (
    <Entrance repeat duration={1200} style={{ position: 'absolute', left: 0, right: 0, bottom: 0 }}>
      <Gradient
        colors={['#E1E9EE', '#F2F8FC', '#E1E9EE']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={shape}
      />
    </Entrance>
  )
}
