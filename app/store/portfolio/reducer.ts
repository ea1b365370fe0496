import type { ClassPortfolio, CompanyPortfolio, UserPlan } from '@/api/types/plans'
import type { RequestStatus } from '@/services/helpers/requests'
import { progressOf, replace, sliceReducer } from '@/store/slice-reducer'

import { PORTFOLIO_TYPES } from './types'

/** How the user's money is spread over the classes of assets. */
export type PortfolioDistribution = {
  netWorth: number
  /** Of classes that hold money. */
  assetCount: number
  assetDistribution: { id: number; title: string; percentage: number; assetValue: number }[]
}

type PortfolioState = {
  assetDistribution: PortfolioDistribution
  requestStatus: RequestStatus
  /** A plan with its mix. Empty until it is loaded, as the two below. */
  userPortfolio: Partial<UserPlan>
  kovaPortfolio: CompanyPortfolio
  kovaRealEstatePortfolio: Partial<ClassPortfolio>
  kovaStocksPortfolio: Partial<ClassPortfolio>
}

export const initialState: PortfolioState = {
  assetDistribution: { netWorth: 0, assetCount: 0, assetDistribution: [] },
  requestStatus: 'idle',
  userPortfolio: {},
  kovaPortfolio: { data: [], aum: 0, ytd: 0 },
  kovaRealEstatePortfolio: {},
  kovaStocksPortfolio: {},
}

export const portfolioReducer = sliceReducer<PortfolioState>(
  initialState,
  {
    [PORTFOLIO_TYPES.FETCH_USER_PORTFOLIO_SUCCESS]: replace('assetDistribution'),
    [PORTFOLIO_TYPES.FETCH_BUILD_WEALTH_PORTFOLIO_SUCCESS]: (
      _,
      { userPlan }: { userPlan: UserPlan },
    ) => ({ userPortfolio: userPlan }),
    [PORTFOLIO_TYPES.FETCH_KOVA_PORTFOLIO_SUCCESS]: replace('kovaPortfolio'),
    [PORTFOLIO_TYPES.FETCH_KOVA_REAL_ESTATE_PORTFOLIO_SUCCESS]: replace('kovaRealEstatePortfolio'),
    [PORTFOLIO_TYPES.FETCH_KOVA_STOCKS_PORTFOLIO_SUCCESS]: replace('kovaStocksPortfolio'),
  },
  progressOf(PORTFOLIO_TYPES),
)
