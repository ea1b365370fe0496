import type { isSecondTap as native } from './secondTap'

/** The browser counts the clicks on one spot; those by keyboard are none. */
export const isSecondTap: typeof native = ({ nativeEvent }) =>
  'detail' in nativeEvent && Number(nativeEvent.detail) > 1
