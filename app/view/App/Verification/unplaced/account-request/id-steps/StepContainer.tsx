import type { ReactNode } from 'react'

import { Page } from '@/components/page/Page'
import { Box, Text } from '@/components/primitives'
import { AnimatedProgressBar } from '@/components/progress-bar/AnimatedProgressBar'

const STEPS = 5

type Props = {
  step?: number
  title: string
  subtitle?: string
  /** Tells below the content how to change one's name. */
  showFooter?: boolean
  /** The main button, which stays at the foot. */
  button?: ReactNode
  children: ReactNode
}

/** The frame of the five steps of an account request. */
export const StepContainer = ({
  step = 1,
  title,
  subtitle,
  showFooter = false,
  button,
  children,
}: Props) => (
  <Page footer={button}>
    <Text color="soft-tect" mb="s">
      Step {step} of {STEPS}
    </Text>
    <AnimatedProgressBar progressStartPoint="0%" progressEndPoint={`${(step / STEPS) * 100}%`} />
    <Text role="heading" aria-level={1} variant="header-h1-24-bold">
      {title}
    </Text>
    {subtitle && (
      <Text color="soft-tect" mt="s">
        {subtitle}
      </Text>
    )}
    <Box mt="l">{children}</Box>
    {showFooter && <Footer />}
  </Page>
)

/** At the foot of the page, or below the content where that is longer. */
const Footer = () => (
  <Text
    variant="body-13-regular"
    color="soft-tect"
    textAlign="center"
    px="s"
    pt="l"
    style={{ marginTop: 'auto' }}
  >
    These details are part of what you submitted. Kindly reach out{' '}
    <Text color="primary" textDecorationLine="underline">
      Kova Support
    </Text>{' '}
    with a proof of ID if you wish to change your name
  </Text>
)
