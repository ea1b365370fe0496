import type { NativeScrollEvent } from 'react-native'

type Scroll = Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>

/** Close enough to load what follows. */
export const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: Scroll) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - 50

/** The width of a row of pictures of which each hides a share of the one before. */
export const calculateStackedImagesWidth = ({
  numOfItems = 0,
  percToHide,
  itemWidth,
}: {
  numOfItems?: number
  percToHide: number
  itemWidth: number
}) => (numOfItems - (numOfItems - 1) * percToHide) * itemWidth
