import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { RemoteImage } from '@/platform/remoteImage'

type Corners = Pick<
  ViewStyle,
  | 'borderRadius'
  | 'borderTopLeftRadius'
  | 'borderTopRightRadius'
  | 'borderBottomRightRadius'
  | 'borderBottomLeftRadius'
>

type ImageProps = Corners & {
  /** A remote picture, or one shipped with the app. */
  imageUri: { uri?: string } | number
  /** Gives the picture its size. */
  containerStyle?: StyleProp<ViewStyle>
  /** Draws the children over the picture. */
  isBackground?: boolean
  children?: ReactNode
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center'
}

export function Image({
  imageUri,
  containerStyle,
  isBackground = false,
  children,
  resizeMode,
  borderRadius = 15,
  ...corners
}: ImageProps) {
  // Browsers frame a picture without an address.
  const hasPicture = typeof imageUri === 'number' || Boolean(imageUri.uri)

  return (
    <View style={containerStyle}>
      {hasPicture && (
        <RemoteImage
          source={imageUri}
          priority="high"
          resizeMode={resizeMode}
          style={[StyleSheet.absoluteFill, { borderRadius, ...corners }]}
        />
      )}
      {isBackground && children}
    </View>
  )
}
