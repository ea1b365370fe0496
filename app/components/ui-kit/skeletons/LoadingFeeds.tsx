import type { ReactNode } from 'react'

import { getComputedWidth } from '@/components/theme'
import { themeColors } from '@/components/theme/palette'
import { cardFrame } from '@/components/ui-kit/feed-card/cardFrame'
import { type Bone, Bones } from '@/platform/bones'

const bar = (key: string, place: Omit<Bone, 'key'>): Bone => ({
  key,
  position: 'absolute',
  height: 16,
  backgroundColor: themeColors.light.offWhite,
  ...place,
})

const CARD: Bone[] = [
  {
    ...cardFrame,
    key: 'card',
    height: getComputedWidth(157),
    marginVertical: 20,
    opacity: 0.6,
  },
  bar('picture', { top: 20, left: 0, width: 100, height: 100, borderTopLeftRadius: 12 }),
  bar('title', { top: 40, left: 125, right: 20 }),
  bar('excerpt', { top: 65, left: 125, right: 20 }),
  bar('excerpt-end', { top: 90, left: 125, right: 80 }),
  bar('tag', { bottom: 40, left: 20, width: 80 }),
  bar('age', { bottom: 40, left: 125, width: 101 }),
]

const LAYOUT = ['loadingChild1', 'loadingChild2', 'loadingChild3'].map((key) => ({
  key,
  children: CARD,
}))

/** Three cards in place of a list of articles. */
export function LoadingFeeds({
  isLoading,
  children,
}: {
  isLoading: boolean
  children?: ReactNode
}) {
  return (
    <Bones isLoading={isLoading} layout={LAYOUT}>
      {children}
    </Bones>
  )
}
