import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { css, useReducedMotion } from 'react-native-reanimated'

import { colors } from '@/components/theme/tokens'

import { Gradient } from './gradient'

/** One grey shape, or with `children` a frame around other shapes. */
export type Bone = ViewStyle & { key: string; children?: Bone[] }

type Props = {
  isLoading: boolean
  layout: Bone[]
  /** What the bones stand in for. */
  children?: ReactNode
  style?: ViewStyle
}

/** Grey shapes in place of content that is still loading. */
export function Bones({ isLoading, layout, children, style }: Props) {
  const isStill = useReducedMotion()
  if (!isLoading) return children

  return (
    <View accessible role="progressbar" aria-label="Loading" style={style}>
      {layout.map(drawBone)}
      {!isStill && (
        <View pointerEvents="none" style={styles.window}>
          <Animated.View style={sweep}>
            {/* White on white, so that only the bones show it. */}
            <Gradient
              colors={[
                'rgba(255, 255, 255, 0)',
                'rgba(255, 255, 255, 0.7)',
                'rgba(255, 255, 255, 0)',
              ]}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
        </View>
      )}
    </View>
  )
}

const drawBone = ({ key, children, ...style }: Bone) => (
  <View key={key} style={children ? style : [styles.bone, style]}>
    {children?.map(drawBone)}
  </View>
)

const styles = StyleSheet.create({
  bone: { backgroundColor: colors['neutral-grey'], borderRadius: 4 },
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
})

const sweep = {
  ...StyleSheet.absoluteFill,
  animationName: css.keyframes({
    from: { transform: [{ translateX: '-100%' }] },
    to: { transform: [{ translateX: '100%' }] },
  }),
  animationDuration: 1500,
  animationIterationCount: 'infinite',
} as const
