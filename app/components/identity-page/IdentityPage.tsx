import { ActivityIndicator } from 'react-native'

import { Button } from '@/components/buttons/Button'
import { Icon } from '@/components/icons'
import { Page } from '@/components/page/Page'
import { Box, Text } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = {
  title: string
  icon: string
  /** Nothing while it loads. */
  value?: string
  text: string
  buttonLabel: string
  onPress: () => void
}

/** What the user is known by, and the way to change or to prove it. */
export const IdentityPage = ({ title, icon, value, text, buttonLabel, onPress }: Props) => (
  <Page title={title} footer={<Button text={buttonLabel} onPress={onPress} />}>
    <Box alignItems="center" pt="xl">
      <Icon name={icon} size={60} />
      {value === undefined ? (
        <ActivityIndicator
          aria-label="Loading"
          color={colors.primary}
          style={{ height: 30, marginTop: 24 }}
        />
      ) : (
        <Text variant="header-h1-24-bold" textAlign="center" mt="l">
          {value}
        </Text>
      )}
      <Text color="soft-tect" textAlign="center" mt="s" maxWidth={300}>
        {text}
      </Text>
    </Box>
  </Page>
)
