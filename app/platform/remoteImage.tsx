import { Image, type ImageProps } from 'expo-image'

const FITS = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const

type Props = Pick<
  ImageProps,
  'alt' | 'blurRadius' | 'onError' | 'onLoad' | 'onLoadEnd' | 'priority' | 'style' | 'testID'
> & {
  /** A remote picture, or one shipped with the app. */
  source: { uri?: string } | number
  resizeMode?: keyof typeof FITS
}

/** A picture that stays in the device's cache. */
export function RemoteImage({ resizeMode = 'cover', ...props }: Props) {
  return <Image contentFit={FITS[resizeMode]} {...props} />
}
