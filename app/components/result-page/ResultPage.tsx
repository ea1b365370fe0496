import type { ReactNode } from 'react'

import { Button } from '@/components/buttons/Button'
import { CheckIcon } from '@/components/icons'
import { Box, Circle, Text } from '@/components/primitives'
import { Screen } from '@/components/screen/Screen'
import { colors } from '@/components/theme/tokens'
import { Entrance } from '@/platform/entrance'

type Props = {
  title: string
  text?: string
  buttonLabel: string
  onPress: () => void
  /** Further buttons. */
  children?: ReactNode
}

/** Says that something was made or changed. Payments end on a `MessageScreen`. */
export const ResultPage = ({ title, text, buttonLabel, onPress, children }: Props) => (
  <Screen
    preset="scroll"
    style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 }}
    footer={
      <Box p="m" gap={12}>
        <Button text={buttonLabel} onPress={() => onPress()} />
        {children}
      </Box>
    }
  >
    <Entrance animation="bounceIn" duration={850}>
      <Circle size={98} bg={{ custom: `${colors.offWhite0004}1A` }}>
        <CheckIcon width={36} height={36} />
      </Circle>
    </Entrance>
    <Entrance animation="zoomIn">
      <Text role="heading" variant="header-h1-24-bold" textAlign="center" mt="l">
        {title}
      </Text>
      {text && (
        <Text color="soft-tect" textAlign="center" mt="s">
          {text}
        </Text>
      )}
    </Entrance>
  </Screen>
)
