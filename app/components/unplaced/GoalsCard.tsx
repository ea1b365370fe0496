/*
 * Stacks a picture, a dark gradient, a round icon and the name inside one touchable tile. Later
 * children paint over earlier ones, so their order matters: the gradient has to follow the picture
 * to darken it, and precede the icon and name to leave them bright.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'

import { Touchable, type TouchableProps } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { P } from '@/components/typography'
import { Gradient } from '@/platform/gradient'
import { RemoteImage } from '@/platform/remoteImage'

type Props = TouchableProps & {
  planName: string
  /** Addresses of the picture and of the round icon on it. */
  planImage: string
  landingPageImage: string
  imageStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** A square tile for a goal to save for. */
export function GoalsCard({
  planName,
  planImage,
  landingPageImage,
  style,
  imageStyle,
  textStyle,
  ...props
}: Props) {
  const { theme } = useTheme()

  // style is taken out of the props and merged after the card's own, so a caller can change the
  // size and keep the rounded clipping.
  return (
    <Touchable {...props} style={[styles.card, style]}>
      <View style={[StyleSheet.absoluteFill, imageStyle]}>
        <RemoteImage source={{ uri: planImage }} style={StyleSheet.absoluteFill} />
      </View>
      <Gradient
        colors={['rgba(1, 34, 36, 0.2)', 'rgba(1, 34, 36, 0.72)']}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.icon, { backgroundColor: theme.secondaryColor }]}>
        <RemoteImage source={{ uri: landingPageImage }} style={StyleSheet.absoluteFill} />
      </View>
      <View style={styles.name}>
        <P text={planName} fontsize={13} type="white" uppercase style={textStyle} />
      </View>
    </Touchable>
  )
}

/**
 * The icon's radius is half its side, 16.5 of 33, and its hidden overflow cuts the square picture
 * to a circle.
 */
const styles = StyleSheet.create({
  card: {
    width: 150,
    height: 148,
    marginTop: 22,
    marginRight: 8,
    borderRadius: 8,
    overflow: 'hidden',
  },
  icon: {
    position: 'absolute',
    top: 13,
    left: 13,
    width: 33,
    height: 33,
    borderRadius: 16.5,
    overflow: 'hidden',
  },
  name: { position: 'absolute', left: 13, right: 0, bottom: 17 },
})
