import { Button } from '@/components/buttons/Button'
import { Icon } from '@/components/icons'
import { Box, Text } from '@/components/primitives'
import { Screen } from '@/components/screen/Screen'

type Props = {
  title: string
  text: string
  buttonText: string
  isLoading?: boolean
  onPress: () => void
}

/** Says that a step is done. There is no way back from it. */
export const ResultScreen = ({ title, text, buttonText, isLoading, onPress }: Props) => (
  <Screen
    footer={
      <Box px={20} pb="m">
        <Button text={buttonText} isLoading={isLoading} onPress={onPress} />
      </Box>
    }
    style={{ alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 }}
  >
    <Icon name="success" size={98} />
    <Text role="heading" variant="header-h1-24-bold" textAlign="center" mt="xl">
      {title}
    </Text>
    <Text color="soft-tect" textAlign="center" mt="s" containsEmoji>
      {text}
    </Text>
  </Screen>
)
