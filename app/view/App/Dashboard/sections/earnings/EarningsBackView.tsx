import type { EarningsSummary } from '@/api/money/rates'
import { formatCurrencyAverage } from '@/components/money-format/money'
import { Box } from '@/components/primitives'

import { Figure, FigureRow } from './figures'

type Props = { isLoading: boolean; earnings?: EarningsSummary }

/** What the user has paid in and out. */
export function EarningsBackView({ isLoading, earnings }: Props) {
  const format = (amount?: number) => formatCurrencyAverage('USD', isLoading ? NaN : Number(amount))

  const { planFunding, walletFund, planWithdrawal, totalPlans } = earnings ?? {}
  const plans = isLoading || totalPlans === undefined ? '...' : String(totalPlans)

  return (
    <>
      <Box height={88} justifyContent="center">
        <Figure
          value={format(Number(planFunding) + Number(walletFund))}
          label="TOTAL FUNDING"
          size={20}
        />
      </Box>
      <FigureRow isEven height={88}>
        <Figure value={format(walletFund)} label="WALLET FUNDING" size={20} />
        <Figure value={format(planFunding)} label="PLAN FUNDING" size={20} />
      </FigureRow>
      <FigureRow isEven height={88}>
        <Figure value={format(planWithdrawal)} label="WITHDRAWALS" size={20} />
        <Figure value={plans} label="TOTAL PLANS" size={20} />
      </FigureRow>
    </>
  )
}
