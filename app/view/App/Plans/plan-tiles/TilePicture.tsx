import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'

import { colors } from '@/components/theme/tokens'
import { Gradient } from '@/platform/gradient'
import { RemoteImage } from '@/platform/remoteImage'

/** Deep enough for the texts on any colour, and clear where the picture has its motif. */
const VEILS = {
  light: {
    colors: ['rgba(1, 34, 36, 0.1)', 'rgba(1, 34, 36, 0.75)'],
    start: { x: 0.4, y: 0.1 },
    end: { x: 0.6, y: 0.75 },
  },
  dark: {
    colors: ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.6)'],
    locations: [0.45, 0.75],
  },
} as const

type Props = {
  /** Not known yet: a calm ground in its place. */
  source?: ComponentProps<typeof RemoteImage>['source']
  /** The colour of what stands on the picture. */
  texts: keyof typeof VEILS
}

/** Fills a tile. Pictures can have any colour: a veil keeps the texts at their foot readable. */
export const TilePicture = ({ source, texts }: Props) => (
  <>
    <View style={[styles.whole, styles.ground]} />
    {source && <RemoteImage source={source} style={styles.whole} />}
    <Gradient {...VEILS[texts]} style={styles.whole} />
  </>
)

const styles = StyleSheet.create({
  whole: { ...StyleSheet.absoluteFill, borderRadius: 15 },
  ground: { backgroundColor: colors.offWhite0003 },
})
