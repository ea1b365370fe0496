import dayjs from 'dayjs'
import relativeTime from 'dayjs/plugin/relativeTime'
import { useState } from 'react'

dayjs.extend(relativeTime)

/** Tells how long the screen has been open, in words: "a few seconds". */
export function useArticleEvents() {
  const [openedAt] = useState(() => dayjs())
  return { getEngagementTime: () => openedAt.fromNow(true) }
}
