import type { ReactNode } from 'react'

import { Icon, type IconName } from '@/components/icons'
import { Text } from '@/components/primitives'

type Props = {
  /** A picture of what the page is about. */
  icon?: IconName
  title?: string
  /** Below the title in the bar it is 2. */
  level?: number
  children?: ReactNode
}

/** What a page asks, and why. `Page` begins with it, unless it must wait or move by itself. */
export const PageIntro = ({ icon, title, level = 1, children }: Props) => (
  <>
    {icon && <Icon name={icon} size={64} style={{ marginTop: 8, marginBottom: 16 }} />}
    {title && (
      <Text role="heading" aria-level={level} variant="header-h1-24-bold">
        {title}
      </Text>
    )}
    {children && (
      <Text color="soft-tect" mt={title ? 's' : undefined}>
        {children}
      </Text>
    )}
  </>
)
