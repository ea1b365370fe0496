import {
  calculateAssetClassPercentageDistribution,
  calculateGoalReturns,
} from '@/api/projection/plans'
import type { AssetClassInfo } from '@/api/types/plans'

/** What a goal is said to bring, in percent. */
const YEARLY_RATE = 13.7

type Goal = { duration: number; goalAmount: number; assetClasses: AssetClassInfo[] }

/** What a goal's money is expected to earn, in the goal's own currency, and at which rate. */
export function projectGoal({ duration, goalAmount, assetClasses }: Goal) {
  const mix = calculateAssetClassPercentageDistribution(duration, assetClasses)
  if (duration >= 12) {
    return {
      mix,
      returns: calculateGoalReturns(mix, goalAmount),
      rateText: `${YEARLY_RATE}% per annum`,
    }
  }
  const rate = ((YEARLY_RATE / 12) * duration).toFixed(2)
  return {
    mix,
    returns: Number(((Number(rate) / 100) * goalAmount).toFixed(2)),
    rateText: `${rate}% in ${duration} months.`,
  }
}
