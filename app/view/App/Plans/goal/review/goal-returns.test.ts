import type { AssetClassInfo } from '@/api/types/plans'

import { projectGoal } from './goal-returns'

const assetClasses = ['Stocks', 'Real Estate', 'Fixed Income'].map(
  (name, id) => ({ id, name }) as AssetClassInfo,
)

test.each([
  [3, 34.2, '3.42% in 3 months.'],
  [11, 125.6, '12.56% in 11 months.'],
  [12, 132, '13.7% per annum'],
  [61, 141, '13.7% per annum'],
])('a goal of 1,000 in %d months earns %d', (duration, returns, rateText) => {
  const goal = projectGoal({ duration, goalAmount: 1000, assetClasses })
  expect(goal.returns).toBeCloseTo(returns)
  expect(goal.rateText).toBe(rateText)
})
