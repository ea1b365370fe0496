import type { AssetClassInfo } from '@/api/types/plans'
import type { AssetPlanParams } from '@/navigation/params'
import { useAppSelector } from '@/store/hooks'
import { getRealEstatePortfolio, getStocksPortfolio, selectPlan } from '@/store/plan/selectors'

/** Gives what the wizard of a class of assets begins with. */
export function useAssetPlanParams() {
  const stocks = useAppSelector(getStocksPortfolio)
  const realEstate = useAppSelector(getRealEstatePortfolio)
  const { portfolioAssets } = useAppSelector(selectPlan)

  return (asset: AssetClassInfo): AssetPlanParams => ({
    ...asset,
    planType: `${asset.name} Plan`,
    planImage: asset.iconUrl,
    portfolioPerformance: (asset.isStock ? stocks : realEstate)?.historicalPerformance ?? [],
    portfolio: (asset.isStock ? portfolioAssets.stocks : portfolioAssets.properties) ?? [],
  })
}
