import type { ReactNode } from 'react'

import { Icon, type IconName } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { Screen } from '@/components/screen/Screen'

type Props = {
  /** Stands above the title. */
  icon?: IconName
  title: string
  text?: string
  onBack?: () => void
  /** Stands at the foot and does not scroll. */
  footer?: ReactNode
  /** Fills the page with `flex`, as a keypad does. */
  children?: ReactNode
}

/** The frame of the pages that lead into the app: a way back, a title, what it is about. */
export function AuthScreen({ icon, title, text, onBack, footer, children }: Props) {
  return (
    <Screen
      preset="scroll"
      footer={
        footer && (
          <Box px={20} pt="s" pb="m">
            {footer}
          </Box>
        )
      }
      style={{ padding: 20, flexGrow: 1 }}
    >
      {onBack ? (
        <Touchable
          aria-label="Back"
          hitSlop={4}
          style={{ alignSelf: 'flex-start' }}
          onPress={onBack}
        >
          <Icon name="back-icon" size={36} />
        </Touchable>
      ) : (
        <Box height={36} />
      )}
      {icon && <Icon name={icon} size={70} style={{ marginTop: 32 }} />}
      <Text role="heading" variant="header-h1-24-bold" mt={icon ? 'm' : 'xl'} containsEmoji>
        {title}
      </Text>
      {text && (
        <Text color="soft-tect" mt="s">
          {text}
        </Text>
      )}
      <Box flexGrow={1} mt="xl">
        {children}
      </Box>
    </Screen>
  )
}
