import type { ownSwipes as native } from './ownSwipes'

export const ownSwipes: typeof native = {
  onTouchMove: (event) => {
    const pages = event.currentTarget as unknown as Element
    let element = event.target as unknown as Element | null
    while (element && element !== pages) {
      // React Native hears of a touch only at the root of the page.
      if (scrollsSideways(element)) event.stopPropagation()
      element = element.parentElement
    }
  },
}

const scrollsSideways = (element: Element) =>
  element.scrollWidth > element.clientWidth &&
  /auto|scroll/.test(getComputedStyle(element).overflowX)
