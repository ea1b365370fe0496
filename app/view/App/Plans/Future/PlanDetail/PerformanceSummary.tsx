import type { UserPlan } from '@/api/types/plans'
import { Box, Divider, Text } from '@/components/primitives'
import { formatPlanValue } from '@/services/format-amount'
import { formatDate } from '@/services/helpers/dates'

type Props = { plan: UserPlan; expectedReturn: string }

export function PerformanceSummary({ plan, expectedReturn }: Props) {
  const latest = plan.returns.at(-1)
  const rows: { label: string; value: string; isGain?: boolean }[] = [
    ...(plan.createdAt ? [{ label: 'Plan created on', value: toDateText(plan.createdAt) }] : []),
    { label: 'Expected annual return', value: expectedReturn, isGain: true },
    { label: 'Total deposit', value: formatPlanValue(plan.totalFunded) },
    { label: 'Total earnings', value: formatPlanValue(plan.capitalGains) },
    ...(latest
      ? [{ label: 'Recent Earnings', value: formatPlanValue(latest.currentEarning) }]
      : []),
    { label: 'Total withdrawals', value: formatPlanValue(plan.totalWithdrawn) },
    ...(plan.maturityDate
      ? [{ label: 'Plan maturity date', value: toDateText(plan.maturityDate) }]
      : []),
  ]

  return (
    <Box px="m" pt="l">
      <Text variant="body-13-regular" uppercase color="soft-tect" letterSpacing={1} mb={12}>
        Performance Summary
      </Text>
      <Box px="m" bg="grey1" borderRadius="l">
        {rows.map(({ label, value, isGain = false }, position) => (
          <Box key={label}>
            {position > 0 && <Divider />}
            <Box
              flexDirection="row"
              alignItems="center"
              justifyContent="space-between"
              gap={8}
              py={14}
            >
              <Text variant="body-13-regular" color="soft-tect" flexShrink={1}>
                {label}
              </Text>
              <Text variant="num-reg-15" flexShrink={0} color={isGain ? 'green' : undefined}>
                {value}
              </Text>
            </Box>
          </Box>
        ))}
      </Box>
    </Box>
  )
}

const toDateText = (date: string) => formatDate(date, 'DD MMMM, YYYY')
