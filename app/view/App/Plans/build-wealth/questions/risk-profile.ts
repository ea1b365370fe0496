import type { AssetClassInfo, InvestmentProfile, SuggestedMix } from '@/api/types/plans'
import { isWholeMix } from '@/view/App/Plans/mix/is-whole-mix'

/** As many as lead to a profile. */
export const QUESTION_COUNT = 4

type Preference = InvestmentProfile['riskAppetite']

export const PREFERENCES: { title: Preference; description: string; appetite: number }[] = [
  {
    title: 'Capital growth',
    description: 'You prefer high returns and have a huge risk appetite.',
    appetite: 1,
  },
  {
    title: 'Stability',
    description:
      'You have low risk tolerance, you want to protect your capital and get decent returns.',
    appetite: 0.5,
  },
  {
    title: 'Safety',
    description:
      'You have zero-risk tolerance. You want an asset that can ride out all types of market volatility.',
    appetite: 0.1,
  },
]

/** By the highest score that belongs to it. The shares are percentages by the name of the class. */
const BANDS: {
  limit: number
  type: InvestmentProfile['type']
  shares: Partial<Record<string, number>>
}[] = [
  { limit: 0.24, type: 'conservative', shares: { 'Fixed Income': 100 } },
  { limit: 0.7, type: 'flexible', shares: { 'Real Estate': 80, 'Fixed Income': 20 } },
  { limit: 1, type: 'aggressive', shares: { Stocks: 40, 'Real Estate': 48, 'Fixed Income': 12 } },
]

const bandOf = (score: string) => BANDS.find(({ limit }) => Number(score) <= limit)

type Answers = { percentageInvestable: number; yearsToRetirement: number; preference: Preference }

/** What the user prefers weighs most, then how long the money has time. */
export function assessRisk({ percentageInvestable, yearsToRetirement, preference }: Answers) {
  const share = gradeOf(percentageInvestable, 10, 25)
  const time = gradeOf(yearsToRetirement, 4, 10)
  const appetite = PREFERENCES.find(({ title }) => title === preference)?.appetite ?? 0.1
  const riskAppetiteScore = (0.1 * share + 0.2 * time + 0.7 * appetite).toFixed(2)

  return { riskAppetiteScore, type: bandOf(riskAppetiteScore)?.type ?? 'conservative' }
}

function gradeOf(value: number, low: number, high: number) {
  if (value < low) return 0.1
  return value <= high ? 0.5 : 1
}

/** The mix that suits a profile, made of the classes in the catalogue. */
export function suggestMix(
  { riskAppetiteScore }: Pick<InvestmentProfile, 'riskAppetiteScore'>,
  catalogue: AssetClassInfo[] = [],
): SuggestedMix[] {
  const shares = bandOf(riskAppetiteScore)?.shares ?? {}

  return catalogue.flatMap((each) => {
    const percentage = shares[each.name]
    return percentage ? [{ ...each, assetClassId: each.id, assetClass: each.name, percentage }] : []
  })
}

/** Whether the catalogue has the classes of every mix that may be recommended. */
export const hasAllClasses = (catalogue: AssetClassInfo[]) =>
  BANDS.every(({ limit }) =>
    isWholeMix(suggestMix({ riskAppetiteScore: String(limit) }, catalogue)),
  )
