import type { PortfolioCreateRequest, SuggestedMix } from '@/api/types/plans'
import type { BuildWealthReviewParams } from '@/navigation/params'
import type { PlanState } from '@/store/plan/reducer'
import { firstChargeDate } from '@/view/App/Plans/build-wealth/review/first-charge-date'

type Choices = {
  userId?: number
  walletId?: number | string
  dollarAmount: string
  recurringFrequency?: BuildWealthReviewParams['recurringFrequency']
  startsAtOnce: boolean
  reinvest: boolean
}

type Draft = Pick<PlanState, 'tempPlanData' | 'investmentProfile' | 'assetClassesSuggestion'>

/** Of what the wizard has kept in the store. */
export function toPlanRequest(
  { tempPlanData: draft, investmentProfile, assetClassesSuggestion }: Draft,
  { userId, walletId, startsAtOnce, recurringFrequency, ...choices }: Choices,
): PortfolioCreateRequest {
  const isWealth = draft.isBuildWealth === true
  const category = draft.category === 'asset-class' ? 'asset-class' : 'goal'
  const months = isWealth
    ? Number(investmentProfile.goalTimeLine) * 12
    : Number(draft.duration ?? 0)
  const name = isWealth ? 'Build Wealth' : (draft.planName ?? '')

  return {
    name,
    userId,
    mixes: draft.isAssetClass && !isWealth ? [] : assetClassesSuggestion.map(withoutName),
    category: isWealth ? 'goal' : category,
    ...(!isWealth && { type: 'normal', duration: months }),
    plan: {
      name,
      userId,
      type: isWealth ? 'build-wealth' : 'normal',
      planType: isWealth ? 'Build Wealth Plan' : draft.planType,
      category,
      recurringFrequency: recurringFrequency ?? 'once',
      recurringAmount: choices.dollarAmount,
      reinvest: choices.reinvest,
      isRecurring: isWealth || startsAtOnce,
      duration: months,
      goalTimeline: months,
      goalAmount: Number(isWealth ? investmentProfile.goalAmount : draft.goalAmount),
      fundingSourceType: 'Wallet',
      fundingSourceId: walletId,
      nextChargeDate: nextChargeDate(startsAtOnce, recurringFrequency),
      ...(!isWealth && { assetId: draft.assetId, assetType: draft.assetType }),
    },
  }
}

const withoutName = ({ assetClass: _name, ...entry }: SuggestedMix) => entry

function nextChargeDate(startsAtOnce: boolean, frequency: Choices['recurringFrequency']) {
  if (startsAtOnce) return firstChargeDate('once')
  return frequency === 'once' ? undefined : firstChargeDate(frequency)
}
