import type { ComponentProps } from 'react'

import { Button } from '@/components/buttons/Button'
import { Icon, type IconName } from '@/components/icons'
import { Loaded } from '@/components/page/Loaded'
import { Page } from '@/components/page/Page'
import { Box, Text } from '@/components/primitives'

type Props = {
  title: string
  icon: IconName
  value: string
  /** Where the value comes from, if it must be loaded. */
  queries?: ComponentProps<typeof Loaded>['queries']
  text: string
  buttonLabel: string
  onPress: () => void
}

/** What the user is known by, and the way to change or to prove it. */
export const IdentityPage = ({
  title,
  icon,
  value,
  queries = [],
  text,
  buttonLabel,
  onPress,
}: Props) => (
  <Page title={title} footer={<Button text={buttonLabel} onPress={onPress} />}>
    <Loaded queries={queries} failure="Failed to load your profile">
      <Box alignItems="center" pt="xl">
        <Icon name={icon} size={60} />
        <Text variant="header-h1-24-bold" textAlign="center" mt="l" maxWidth="100%">
          {value}
        </Text>
        <Text color="soft-tect" textAlign="center" mt="s" maxWidth={300}>
          {text}
        </Text>
      </Box>
    </Loaded>
  </Page>
)
