import {
  calculateAssetClassPercentageDistribution,
  calculateGoalReturns,
} from '@/api/projection/plans'
import type { AssetClassInfo } from '@/api/types/plans'

/** Of a plan that runs for less than a year: 13.7 % a year, by the month. */
const MONTHLY_RATE = 1.1416666666666666

type Goal = { duration: number; goalAmount: number; assetClasses: AssetClassInfo[] }

/** What a goal's money is expected to earn, in the goal's own currency, and at which rate. */
export function projectGoal({ duration, goalAmount, assetClasses }: Goal) {
  const mix = calculateAssetClassPercentageDistribution(duration, assetClasses)
  if (duration >= 12) {
    return { mix, returns: calculateGoalReturns(mix, goalAmount), rateText: '13.7% per annum' }
  }
  const rate = (MONTHLY_RATE * duration).toFixed(2)
  return {
    mix,
    returns: Number(((Number(rate) / 100) * goalAmount).toFixed(2)),
    rateText: `${rate}% in ${duration} months.`,
  }
}
