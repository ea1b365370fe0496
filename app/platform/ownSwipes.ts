import type { ViewProps } from 'react-native'

/**
 * For what turns its pages by a swipe: one on a list that scrolls sideways moves that list alone.
 * Phones see to it themselves.
 */
export const ownSwipes: Pick<ViewProps, 'onTouchMove'> = {}
