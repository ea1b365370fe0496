/** Whether the user can press it now: neither hidden, nor on a page or under a sheet behind others. */
export function isInFront(element: Element | null) {
  const sheet = document.querySelector('[aria-modal="true"]')
  return Boolean(
    element?.checkVisibility({ visibilityProperty: true }) &&
    !element.closest('[inert], [aria-hidden="true"]') &&
    (!sheet || sheet.contains(element)),
  )
}
