import { createContext, type RefObject } from 'react'
import type { HostInstance, ScrollView } from 'react-native'

const MARGIN = 16

/** The page around a component, if it scrolls. */
export const ScrollingPage = createContext<RefObject<ScrollView | null> | undefined>(undefined)

/** The types lack the method. */
type Page = ScrollView & { getInnerViewRef: () => HostInstance | null }

/** Scrolls a page down as far as it takes to show all of something that stands on it. */
export function showWhole(item?: HostInstance | null, page?: ScrollView | null) {
  const frame = page?.getNativeScrollRef()
  const content = (page as Page | null | undefined)?.getInnerViewRef()
  if (!item || !frame || !content) return

  frame.measureInWindow((_x, pageTop, _width, room) => {
    item.measureInWindow((_left, top, __, height) => {
      if (top + height + MARGIN <= pageTop + room) return
      // What belongs to another page has no place here.
      item.measureLayout(content, (___, y) => page?.scrollTo({ y: y + height + MARGIN - room }))
    })
  })
}
