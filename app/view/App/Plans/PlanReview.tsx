import type { ReactNode } from 'react'

import { Button } from '@/components/buttons/Button'
import { Info } from '@/components/info/Info'
import { Page } from '@/components/page/Page'
import { Pair } from '@/components/pair/Pair'
import { Box, Circle, Divider, Text } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'
import { Entrance } from '@/platform/entrance'
import { formatPlanValue } from '@/services/format-amount'

type Props = {
  planType: string
  planName?: string
  /** When the total is reached. */
  time: string
  /** In dollars, as all amounts. */
  investments: number
  returns: number
  recurringAmount: number
  rateText: string
  isCreating: boolean
  onAgree: () => void
  onStartOver: () => void
  onReadDisclosures: () => void
}

/** What a new plan should come to, before the user agrees to it. */
export const PlanReview = ({
  planType,
  planName,
  time,
  investments,
  returns,
  recurringAmount,
  rateText,
  isCreating,
  onAgree,
  onStartOver,
  onReadDisclosures,
}: Props) => (
  <Page
    title="Review "
    footer={
      <>
        <Button text="Agree & Continue" isLoading={isCreating} onPress={() => onAgree()} />
        <Button
          text="Start Over"
          preset="secondary"
          disabled={isCreating}
          onPress={() => onStartOver()}
        />
      </>
    }
  >
    <Box alignItems="center">
      <Text color="soft-tect">{planType}</Text>
      <Text variant="header-display-32-reg">{formatPlanValue(investments + returns)}</Text>
      <Text color="soft-tect">{time}</Text>
    </Box>
    <Box flexDirection="row" flexWrap="wrap" justifyContent="center" cg="m" rg={4} mt={19} mb="l">
      <Legend color="#94A1AD">{`Investments  ${formatPlanValue(investments)}`}</Legend>
      <Legend color={colors.teal001}>{`Returns . ${formatPlanValue(returns)}`}</Legend>
    </Box>
    <Divider />
    <Entrance animation="slideInLeft" duration={300}>
      <Pair label="Plan Name" value={planName} />
    </Entrance>
    <Entrance animation="slideInLeft" duration={950}>
      <Pair label="Est. interest rate" value={rateText} color="green" />
    </Entrance>
    <Entrance animation="slideInLeft" duration={1400}>
      <Pair label="Est. recurring investment" value={formatPlanValue(recurringAmount)} />
    </Entrance>
    <Info
      mt="l"
      text="Returns not guaranteed. Investing involves risk."
      linkText="Read our Disclosures."
      onPress={onReadDisclosures}
    />
    <Text
      variant="body-13-regular"
      color="soft-tect"
      textAlign="center"
      alignSelf="center"
      maxWidth={220}
    >
      These are your starting settings, they can always be updated.
    </Text>
  </Page>
)

const Legend = ({ color, children }: { color: string; children: ReactNode }) => (
  <Box flexDirection="row" alignItems="center" gap={6}>
    <Circle size={9} bg={{ custom: color }} />
    <Text variant="reg-14-text">{children}</Text>
  </Box>
)
