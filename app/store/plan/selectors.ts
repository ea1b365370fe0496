import { createSelector } from '@reduxjs/toolkit'

import type { RootState } from '@/store/types'

import { assetClassImages, goalImages, type PlanTypeImages } from './images'
import { initialState, type TempPlanData } from './reducer'

export const selectPlan = (state: RootState) => state.plan
export const selectAssetClasses = (state: RootState) => state.plan.assetClasses
export const selectGoalPlans = (state: RootState) => state.plan.goalPlans
export const getRequestStatus = (state: RootState) => state.plan.requestStatus
export const getKovaPortfolio = (state: RootState) => state.portfolio.kovaPortfolio

export const selectTempPlanData = <Name extends keyof TempPlanData>(state: RootState, name: Name) =>
  state.plan.tempPlanData[name]

export const getSingleAssetClass = (state: RootState) =>
  selectAssetClasses(state).find(({ id }) => id === state.plan.tempPlanData.assetId)

const companyPart = (name: string) =>
  createSelector([getKovaPortfolio], ({ data }) => data.find((part) => part.name === name))

export const getRealEstatePortfolio = companyPart('Real Estate')
export const getStocksPortfolio = companyPart('Stocks')

const NO_IMAGES: PlanTypeImages = {}
const selectAssetClassImages = createSelector([selectAssetClasses], (classes) =>
  classes === initialState.assetClasses ? undefined : assetClassImages(classes),
)
const selectGoalImages = createSelector([selectGoalPlans], (goals) =>
  goals === initialState.goalPlans ? undefined : goalImages(goals),
)

/**
 * For `getPlanImage`: the pictures among which a plan of this category finds its own. Nothing until
 * the category's list has come, or failed to.
 */
export function selectPlanTypeImages(category?: string) {
  if (category === 'asset-class') return selectAssetClassImages
  return category === 'goal' ? selectGoalImages : () => NO_IMAGES
}
