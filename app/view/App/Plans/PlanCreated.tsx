import { Button } from '@/components/buttons/Button'
import { CheckIcon } from '@/components/icons'
import { Box, Circle, Text } from '@/components/primitives'
import { Screen } from '@/components/screen/Screen'
import { Entrance } from '@/platform/entrance'
import { useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'

type Props = { title: string; buttonText: string; onPress: () => void }

/** The end of a wizard. */
export function PlanCreated({ title, buttonText, onPress }: Props) {
  const { firstName } = useAppSelector(selectAppUser)

  return (
    <Screen
      style={{ alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 }}
      footer={
        <Box p="m">
          <Button text={buttonText} onPress={() => onPress()} />
        </Box>
      }
    >
      <Entrance animation="bounceIn" duration={850}>
        <Circle size={90} bg={{ custom: 'rgba(113, 135, 156, 0.1)' }}>
          <CheckIcon width={34} height={34} />
        </Circle>
      </Entrance>
      <Entrance animation="zoomIn">
        <Text role="heading" variant="header-h1-24-bold" textAlign="center" mt="l" maxWidth={288}>
          {title}
        </Text>
        <Text color="soft-tect" textAlign="center" mt="s">
          Well done, {firstName}
        </Text>
      </Entrance>
    </Screen>
  )
}
