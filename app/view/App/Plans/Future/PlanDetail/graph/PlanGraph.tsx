import dayjs from 'dayjs'
import { useState } from 'react'

import type { PlanReturnPoint } from '@/api/types/plans'
import { Icon } from '@/components/icons'
import { formatAmount } from '@/components/money-format/money'
import { Box, Text } from '@/components/primitives'
import { screenWidth } from '@/components/theme'
import { shadows } from '@/components/theme/tokens'

import { BalanceChart } from './BalanceChart'
import { PeriodTabs } from './PeriodTabs'
import { getWindow, type Period, summarize, toSeries } from './series'

type Props = { returnsData: PlanReturnPoint[]; startDate: string }

/** How a plan's balance moved. */
export function PlanGraph({ returnsData, startDate }: Props) {
  const [period, setPeriod] = useState<Period>('1 month')
  // Some plans do not say when they began.
  const time = getWindow(period, startDate || (returnsData[0]?.createdAt ?? ''))
  const series = toSeries(returnsData, time)
  const { performance, investments, returns } = summarize(series)

  return (
    <Box
      mx="m"
      p="m"
      borderWidth={1}
      borderColor="offWhite0003"
      borderRadius="xl"
      bg="background"
      boxShadow={shadows.card}
    >
      <Text variant="body-13-regular" color="soft-tect">
        Performance
      </Text>
      <Text variant="header-h1-24-bold">${formatAmount(performance)}</Text>
      <Box flexDirection="row" alignItems="center" gap={6} mt={4}>
        <Icon name="calender" size={16} />
        <Text variant="body-12-regular" color="soft-tect">
          {[time.start, time.end].map((date) => dayjs(date).format('D MMM YYYY')).join(' - ')}
        </Text>
      </Box>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={4} mt="s" mb="s">
        <Figure label="YTD Investments" amount={investments} />
        <Figure label="YTD Returns" amount={returns} />
      </Box>
      {/* A new curve begins with a cursor of its own. */}
      <BalanceChart key={period} series={series} width={screenWidth - 66} />
      <PeriodTabs value={period} onChange={setPeriod} />
    </Box>
  )
}

const Figure = ({ label, amount }: { label: string; amount: number }) => (
  <Text variant="body-12-regular" color="soft-tect">
    {label} • <Text color="neutral-dark-mode">${formatAmount(amount)}</Text>
  </Text>
)
