import type { ClassPortfolio, CompanyPortfolio, UserPlan } from '@/api/types/plans'

import type { PortfolioDistribution } from './reducer'
import { PORTFOLIO_TYPES } from './types'

export const fetchUserPortfolioSuccessAction = (assetDistribution: PortfolioDistribution) => ({
  type: PORTFOLIO_TYPES.FETCH_USER_PORTFOLIO_SUCCESS,
  assetDistribution,
})

export const fetchKovaPortfolioSuccess = (kovaPortfolio: CompanyPortfolio) => ({
  type: PORTFOLIO_TYPES.FETCH_KOVA_PORTFOLIO_SUCCESS,
  kovaPortfolio,
})

export const fetchKovaRealEstatePortfolioSuccessAction = (
  kovaRealEstatePortfolio: ClassPortfolio,
) => ({
  type: PORTFOLIO_TYPES.FETCH_KOVA_REAL_ESTATE_PORTFOLIO_SUCCESS,
  kovaRealEstatePortfolio,
})

export const fetchKovaStocksPortfolioSuccessAction = (kovaStocksPortfolio: ClassPortfolio) => ({
  type: PORTFOLIO_TYPES.FETCH_KOVA_STOCKS_PORTFOLIO_SUCCESS,
  kovaStocksPortfolio,
})

export const fetchBuildWealthPortfolioSuccess = (userPlan: UserPlan) => ({
  type: PORTFOLIO_TYPES.FETCH_BUILD_WEALTH_PORTFOLIO_SUCCESS,
  userPlan,
})
