import type { UserPlan } from '@/api/types/plans'
import { Box, Text } from '@/components/primitives'
import { Entrance } from '@/platform/entrance'
import { formatPlanValue } from '@/services/format-amount'
import { getMonthsLeft } from '@/view/App/Plans/Future/PlanDetail/rules'

type Props = { plan: UserPlan }

/** How near a plan is to its goal, or a challenge to its end. */
export function GoalProgress({ plan }: Props) {
  const goal = Number(plan.goalAmount)
  // Nothing can be told of a plan without a goal.
  const percentage = goal > 0 ? (Number(plan.currentBalance) * 100) / goal : 0
  const monthsLeft = getMonthsLeft(plan.maturityDate)

  return (
    <Entrance animation="slideInLeft" duration={600} style={{ alignSelf: 'stretch' }}>
      <Box flexDirection="row" justifyContent="space-between" gap="s" mt={20} mb="s">
        <Text variant="body-13-regular" color="soft-tect">
          {plan.type === 'savings'
            ? `${monthsLeft} ${monthsLeft === 1 ? 'month' : 'months'} left`
            : `${plan.currentBalance === null ? '-' : percentage.toFixed(2)}% achieved`}
        </Text>
        <Text variant="body-13-regular" color="soft-tect">
          Target {formatPlanValue(goal)}
        </Text>
      </Box>
      <Box height={4} borderRadius={2} bg="offWhite0003">
        <Box height={4} borderRadius={2} width={`${Math.min(percentage, 100)}%`} bg="teal001" />
      </Box>
    </Entrance>
  )
}
