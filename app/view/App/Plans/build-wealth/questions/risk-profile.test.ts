import type { AssetClassInfo, InvestmentProfile } from '@/api/types/plans'

import { assessRisk, suggestMix } from './risk-profile'

const catalogue = ['Stocks', 'Crypto', 'Real Estate', 'Fixed Income'].map(
  (name, id) => ({ id, name }) as AssetClassInfo,
)

test.each<[InvestmentProfile['riskAppetite'], number, number, string, number[]]>([
  ['Capital growth', 20, 25, '0.95', [40, 48, 12]],
  ['Stability', 20, 7, '0.50', [80, 20]],
  ['Safety', 5, 2, '0.10', [100]],
  ['Safety', 30, 25, '0.37', [80, 20]],
])('%s with %d %% a month for %d years', (preference, share, years, score, mix) => {
  const profile = assessRisk({ percentageInvestable: share, yearsToRetirement: years, preference })
  expect(profile.riskAppetiteScore).toBe(score)
  expect(suggestMix(profile, catalogue).map(({ percentage }) => percentage)).toEqual(mix)
})
