import { deletePlan, fundPlan, withdrawFromPlan } from '@/api/older/plans'
import type { Amount } from '@/api/types/money'

import { useMoneyMutation } from './useMoneyMutation'

// Between the wallet and a plan. Amounts are in dollars.

export const useFundPlanMutation = (planId: number) =>
  useMoneyMutation(
    'fund-plan',
    ({ amount }: { amount: number }) => fundPlan({ userPlanId: planId, amount }),
    { touched: 'plans' },
  )

export const useWithdrawFromPlanMutation = (planId: number) =>
  useMoneyMutation(
    'withdraw-from-plan',
    ({ amount }: { amount: Amount }) => withdrawFromPlan({ planId, amount }),
    { touched: 'plans' },
  )

export const useDeletePlanMutation = () =>
  useMoneyMutation('delete-plan', deletePlan, { touched: 'plans', isRepeatable: () => true })
