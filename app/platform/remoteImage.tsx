import { Image, type ImageProps } from 'expo-image'

const FITS = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const

type Props = Pick<
  ImageProps,
  'blurRadius' | 'onError' | 'onLoad' | 'onLoadEnd' | 'priority' | 'style' | 'testID'
> & {
  /** A remote picture, or one shipped with the app. */
  source: { uri?: string } | number
  /** What it shows, for screen readers; none when it only decorates. */
  alt?: string
  resizeMode?: keyof typeof FITS
}

/** A picture that stays in the device's cache. */
export function RemoteImage({ alt = '', resizeMode = 'cover', ...props }: Props) {
  return (
    <Image
      accessible={alt !== ''}
      accessibilityLabel={alt}
      // In browsers, dragging the picture would interrupt swipes.
      draggable={false}
      contentFit={FITS[resizeMode]}
      {...props}
    />
  )
}
