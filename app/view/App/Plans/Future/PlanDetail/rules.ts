import dayjs from 'dayjs'

import type { AssetClassInfo, UserPlan } from '@/api/types/plans'

const TWO_YEARS = 2 * 365 * 86_400_000

/** Whether taking money out is charged now: it is in the last two years before a plan matures. */
export function hasWithdrawalCharge(
  { type, category, maturityDate }: Pick<UserPlan, 'type' | 'category' | 'maturityDate'>,
  now = Date.now(),
) {
  if (type === 'build-wealth' || category === 'goal') return false
  // A plan without end is free. One whose date is not known is not.
  const timeLeft = maturityDate === null ? -1 : dayjs(maturityDate || NaN).valueOf() - now
  return !(timeLeft > TWO_YEARS || timeLeft < 0)
}

/** In percent, at the lower end of what the plan's assets bring. */
export function getExpectedReturn(
  { userPortfolio, assetId }: Pick<UserPlan, 'userPortfolio' | 'assetId'>,
  assetClasses: AssetClassInfo[] = [],
) {
  const lowReturn = (id?: number) =>
    parseInt(assetClasses.find((one) => one.id === id)?.returnsRange ?? '', 10) || 0

  const total = userPortfolio
    ? userPortfolio.mixes.reduce(
        (sum, { assetClassId, percentage }) =>
          sum + (Number(percentage) / 100) * lowReturn(assetClassId),
        0,
      )
    : lowReturn(assetId)
  return `${total.toFixed(2)}%`
}

/** Full months by the calendar, none once the plan has matured. */
export function getMonthsLeft(maturityDate: string | null, now = dayjs()) {
  const end = dayjs(maturityDate)
  if (!end.isValid()) return 0
  return Math.max(0, 12 * (end.year() - now.year()) + end.month() - now.month())
}
