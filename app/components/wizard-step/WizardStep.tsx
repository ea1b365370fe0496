import type { ReactNode } from 'react'

import { Button } from '@/components/buttons/Button'
import { Page } from '@/components/page/Page'
import { Box, Text } from '@/components/primitives'
import { AnimatedProgressBar } from '@/components/progress-bar/AnimatedProgressBar'
import { calculateQuestions } from '@/services/helpers'

type Props = {
  /** Stands in the bar. */
  header?: string
  /** Where the question stands among all of the wizard. */
  page: number
  total: number
  /** The question. */
  title?: string
  note?: string
  isDisabled?: boolean
  isLoading?: boolean
  /** Without it the answers lead on by themselves. */
  onContinue?: () => void
  children: ReactNode
}

/** A question of a wizard: how far the user is, the question, and what answers it. */
export function WizardStep({
  header,
  page,
  total,
  title,
  note,
  isDisabled,
  isLoading,
  onContinue,
  children,
}: Props) {
  const { title: place, progress } = calculateQuestions({ page, total })
  const before = calculateQuestions({ page: Math.max(page - 1, 0), total }).progress

  return (
    <Page
      title={header}
      footer={
        onContinue && (
          <Button
            text="Continue"
            disabled={isDisabled}
            isLoading={isLoading}
            onPress={() => onContinue()}
          />
        )
      }
    >
      <Text color="soft-tect" mt="s" mb="s">
        {place}
      </Text>
      <AnimatedProgressBar progressStartPoint={`${before}%`} progressEndPoint={`${progress}%`} />
      <Text role="heading" aria-level={2} variant="header-h1-24-bold">
        {title}
      </Text>
      {note && (
        <Text color="soft-tect" mt="s">
          {note}
        </Text>
      )}
      <Box flexGrow={1} mt="l">
        {children}
      </Box>
    </Page>
  )
}
