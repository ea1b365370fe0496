import type { PortfolioMix } from '@/api/types/plans'

/** Whether the shares whose class is known make up all of a plan's money. */
export function isWholeMix(mix: PortfolioMix[]) {
  const total = mix
    .filter(({ assetClassId }) => assetClassId !== undefined)
    .reduce((sum, { percentage }) => sum + Number(percentage), 0)
  return Number(total.toFixed(4)) === 100
}
