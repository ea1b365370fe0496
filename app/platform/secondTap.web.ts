import type { isSecondTap as native } from './secondTap'

/**
 * The browser counts the clicks on one spot. By keyboard the second press falls on the same button
 * again, which keeps the focus while its page or sheet goes.
 */
export const isSecondTap: typeof native = ({ nativeEvent, currentTarget }) =>
  ('detail' in nativeEvent && Number(nativeEvent.detail) > 1) ||
  isGoing(currentTarget as unknown as Element)

const isGoing = (button: Element) =>
  // Not in unit tests.
  typeof document !== 'undefined' &&
  // Safari has the first check since 17.4.
  (button.checkVisibility?.() === false || getComputedStyle(button).pointerEvents === 'none')
