import { isDrawn, isInFront } from '@/platform/isInFront.web'

import type { isSecondTap as native } from './secondTap'

/**
 * The browser counts the clicks on one spot. By keyboard the second press falls on the same button
 * again, which keeps the focus while its page or sheet goes.
 */
export const isSecondTap: typeof native = ({ nativeEvent, currentTarget }) =>
  ('detail' in nativeEvent && Number(nativeEvent.detail) > 1) ||
  isGoing(currentTarget as unknown as Element)

// Unit tests have none.
const hasPage = typeof document !== 'undefined'

const isGoing = (button: Element) =>
  hasPage && (!isDrawn(button) || getComputedStyle(button).pointerEvents === 'none')

let firstPressed: Element | null = null

/**
 * Rows, tabs and links ask nothing: they get no second click that was meant for what has gone.
 * On a page that stays each click counts, as on the button "More".
 */
function handleClick(event: MouseEvent) {
  if (event.detail <= 1) {
    firstPressed = (event.target as Element).closest('[tabindex]')
  } else if (firstPressed && !isInFront(firstPressed)) {
    event.preventDefault()
    event.stopPropagation()
  }
}

if (hasPage) addEventListener('click', handleClick, true)
