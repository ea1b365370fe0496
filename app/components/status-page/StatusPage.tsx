import type { ComponentProps, ReactNode } from 'react'

import { Icon, type IconName } from '@/components/icons'
import { Page } from '@/components/page/Page'
import { Box, Text } from '@/components/primitives'

type Props = Pick<ComponentProps<typeof Page>, 'onBack'> & {
  icon: IconName
  title: string
  /** Each stands on its own below the title. */
  texts: string[]
  /** The buttons at the foot. */
  children?: ReactNode
}

/** What became of a request, and what comes next. */
export const StatusPage = ({ icon, title, texts, onBack, children }: Props) => (
  <Page onBack={onBack} footer={children}>
    <Box flexGrow={1} alignItems="center" justifyContent="center" px="m">
      <Icon name={icon} size={68} />
      <Text role="heading" aria-level={1} variant="header-h1-24-bold" textAlign="center" mt="l">
        {title}
      </Text>
      {texts.map((text) => (
        <Text key={text} color="soft-tect" textAlign="center" mt="s">
          {text}
        </Text>
      ))}
    </Box>
  </Page>
)
