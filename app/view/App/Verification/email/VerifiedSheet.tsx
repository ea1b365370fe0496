import type { ComponentProps } from 'react'

import { Button } from '@/components/buttons/Button'
import { Icon } from '@/components/icons'
import { Box, Text } from '@/components/primitives'
import { Sheet } from '@/platform/sheet'

type Props = Pick<ComponentProps<typeof Sheet>, 'visible' | 'onHidden'> & {
  firstName: string
  onDone: () => void
}

/** Covers the page, and closes by its button only. */
export const VerifiedSheet = ({ firstName, onDone, ...sheetProps }: Props) => (
  <Sheet aria-label="Email Verified" inDuration={800} outDuration={400} {...sheetProps}>
    <Box height="100%" bg="background" px={20} pb={20} pt={140} alignItems="center">
      <Icon name="success" size={98} />
      <Text role="heading" variant="header-h1-24-bold" textAlign="center" mt="l">
        Email Verified
      </Text>
      <Text color="soft-tect" textAlign="center" mt="s">
        Well done, {firstName}
      </Text>
      <Button text="Okay" style={{ alignSelf: 'stretch', marginTop: 'auto' }} onPress={onDone} />
    </Box>
  </Sheet>
)
