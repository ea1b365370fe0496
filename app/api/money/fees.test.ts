import type { FeeTier } from '@/api/types/money'

import { calculateProcessingFee } from './fees'

const tiers: FeeTier[] = [
  { feeType: 'flat', feeValue: 30, threshold: 1000 },
  { feeType: 'percentage', feeValue: 1.5, threshold: 10_000 },
  { feeType: 'flat', feeValue: 150 },
]

test.each<[number, ...Parameters<typeof calculateProcessingFee>]>([
  [2.5, 0, 'flat', 2.5, 'KES'],
  [15.01, 1001, 'percentage', 1.5, 'NGN'],
  [0.13, 10, 'percentage', 1.25],
  // The total is a whole number of shillings.
  [15, 1000, 'percentage', 1.5, 'KES'],
  [16, 1001, 'percentage', 1.5, 'KES'],
  [15.5, 1000.5, 'percentage', 1.5, 'KES'],
  [0, 0, 'percentage', 1.5, 'KES'],
  // A threshold belongs to the next tier, and tiers know no whole shillings.
  [30, 999.99, 'graded', tiers],
  [15, 1000, 'graded', tiers],
  [15.01, 1001, 'graded', tiers, 'KES'],
  [150, 10_000, 'graded', tiers],
  [0, 1000, 'graded', tiers.slice(0, 1)],
  [0, 1000, undefined, 5],
])('a fee of %p on %p, %p', (fee, ...request) => {
  expect(calculateProcessingFee(...request)).toBe(fee)
})
