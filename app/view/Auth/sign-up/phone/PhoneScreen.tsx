import type { ComponentProps } from 'react'

import { Footer } from '@/components/phone-page/Footer'
import { Box } from '@/components/primitives'
import { AuthScreen } from '@/view/Auth/AuthScreen'

type Props = Omit<ComponentProps<typeof AuthScreen>, 'title' | 'footer'>

/** The footer scrolls with the page, so that it leaves a small screen, or one with a keyboard, free. */
export const PhoneScreen = ({ children, ...props }: Props) => (
  <AuthScreen {...props} title="Enter your phone number">
    <Box flexGrow={1}>{children}</Box>
    <Footer />
  </AuthScreen>
)
