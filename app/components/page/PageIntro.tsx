import type { ReactNode } from 'react'

import { Icon } from '@/components/icons'
import { Box, Text } from '@/components/primitives'

type Props = { icon: string; title: string; children?: ReactNode }

/** Begins a page: a picture of what it is about, its title and why it is there. */
export const PageIntro = ({ icon, title, children }: Props) => (
  <Box mb="s">
    <Icon name={icon} size={64} style={{ marginTop: 8 }} />
    <Text role="heading" aria-level={1} variant="header-h1-24-bold" mt="m">
      {title}
    </Text>
    {children && (
      <Text color="soft-tect" mt="s">
        {children}
      </Text>
    )}
  </Box>
)
