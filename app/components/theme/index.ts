import { Dimensions, PixelRatio, StyleSheet, type ViewStyle } from 'react-native'

const window = Dimensions.get('window')

/** The window's size at start. Style sheets are built from it, so later changes are not followed. */
export const screenWidth = Math.round(window.width)
export const screenHeight = Math.round(window.height)

/** Designs are drawn on a grid of 375 by 813 units. On narrow windows everything is a little larger. */
const zoom = screenWidth < 360 ? 1.08 : 1
const widthUnit = (window.width * 0.267 * zoom) / 100
const heightUnit = (window.height * 0.123 * zoom) / 100

export const getComputedWidth = (units: number) => PixelRatio.roundToNearestPixel(units * widthUnit)

export const getComputedHeight = (units: number) =>
  PixelRatio.roundToNearestPixel(units * heightUnit)

export const spacing = {
  none: 0,
  tiny: getComputedWidth(4),
  smaller: getComputedWidth(8),
  small: getComputedWidth(12),
  medium: getComputedWidth(16),
  large: getComputedWidth(24),
  larger: getComputedWidth(32),
  huge: getComputedWidth(48),
  massive: getComputedWidth(64),
}

export const fonts = {
  family: {
    primary: 'DMSans-Regular',
    secondary: 'DMSans-Bold',
    numberRegular: 'TomatoGrotesk-Regular',
  },
  weight: {
    thin: '100',
    ultraLight: '200',
    light: '300',
    regular: '400',
    medium: '500',
    semibold: '600',
    bold: '700',
    heavy: '800',
    black: '900',
  },
} as const

export const shadow = (
  width = 2.5,
  height = 5,
  radius = 5,
  color = '#000000',
  opacity = 0.2,
): ViewStyle => ({
  shadowRadius: radius,
  shadowColor: color,
  shadowOffset: { height, width },
  shadowOpacity: opacity,
})

export const border = (
  width = 1,
  style: ViewStyle['borderStyle'] = 'solid',
  color = '#000000',
): ViewStyle => ({ borderStyle: style, borderWidth: width, borderColor: color })

export const commonStyles = StyleSheet.create({
  contain: { flex: 1 },
  wrap: { flexDirection: 'row', flexWrap: 'wrap' },
  spacing: { marginLeft: 8 },
  borderRadius: { borderRadius: 8 },
  body: { paddingHorizontal: 20 },
  verticalMargin: { marginVertical: 25 },
  verticalPadding: { paddingVertical: 20 },
  horizontalMargin: { marginHorizontal: 20 },
  horizontalPadding: { paddingHorizontal: 20 },
  marginSpacing: { marginHorizontal: 20, marginVertical: 20 },
  paddingSpacing: { paddingHorizontal: 20, paddingVertical: 20 },
  colCenter: { flexDirection: 'column', justifyContent: 'center', alignItems: 'center' },
  fillCenter: { justifyContent: 'center', alignItems: 'center' },
  topSpacing: { marginTop: 20 },
  bottomSpacing: { marginBottom: 20 },
  topRow: { flexDirection: 'row', marginTop: 15 },
  spaceBetween: { flexDirection: 'row', justifyContent: 'space-between' },
  spaceAround: { flexDirection: 'row', justifyContent: 'space-around' },
  row: { flexDirection: 'row' },
  shadow: {
    shadowColor: 'rgba(0,0,0,0.15)',
    shadowOffset: { width: 5, height: 5 },
    shadowOpacity: 0.7,
    shadowRadius: 10,
    elevation: 4,
  },
})
