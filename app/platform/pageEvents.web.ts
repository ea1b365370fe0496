// Unit tests have no page, but twins and tests still reach each other through its events.
const page = typeof globalThis.addEventListener === 'function' ? globalThis : new EventTarget()

/**
 * What reaches a phone from outside reaches the browser build as an event of the window, as in
 * `window.dispatchEvent(new CustomEvent('app-push', { detail: { title, body } }))`.
 */
export const pageEvents = {
  /** Gives a function that removes the listener. */
  on: <Detail>(name: string, listener: (detail: Detail) => void) => {
    const handleEvent = (event: Event) => listener((event as CustomEvent<Detail>).detail)
    page.addEventListener(name, handleEvent)
    return () => page.removeEventListener(name, handleEvent)
  },
  send: (name: string, detail: unknown) => {
    page.dispatchEvent(new CustomEvent(name, { detail }))
  },
}
