import { useNavigation } from '@react-navigation/native'

import { Button } from '@/components/buttons/Button'
import { Icon } from '@/components/icons'
import { Page } from '@/components/page/Page'
import { Box, Text } from '@/components/primitives'
import { paths } from '@/navigation/paths'

type Props = {
  icon: string
  title: string
  text: string
  onRetry?: () => void
}

/** What became of the request for a card. Every way back leads to the wallet. */
export function RequestResult({ icon, title, text, onRetry }: Props) {
  const navigation = useNavigation()
  const openWallet = () => navigation.navigate(...paths.walletTab)

  return (
    <Page
      onBack={openWallet}
      footer={
        <>
          {onRetry && <Button text="Try again" onPress={onRetry} />}
          <Button preset="secondary" text="Go back" onPress={openWallet} />
        </>
      }
    >
      <Box flexGrow={1} alignItems="center" justifyContent="center" pb={76}>
        <Icon name={icon} size={68} />
        <Text role="heading" variant="header-h1-24-bold" textAlign="center" mt="l">
          {title}
        </Text>
        <Text color="soft-tect" textAlign="center" mt="s" maxWidth={300}>
          {text}
        </Text>
      </Box>
    </Page>
  )
}
