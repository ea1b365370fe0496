import type { MetaPage } from '@/api/types/pages'
import type {
  AssetClassInfo,
  GiftedPlan,
  GoalPlanTemplate,
  InvestmentProfile,
  SuggestedMix,
  UserPlan,
} from '@/api/types/plans'

import type { AssetPicture, PlanState, TempPlanData } from './reducer'
import { PLANS_ACTION_TYPES } from './types'

type BalanceUpdate = 'credit-plan' | 'debit-plan'

export const setInvestmentData = (investmentData: PlanState['investmentProfile']) => ({
  type: PLANS_ACTION_TYPES.SET_INVESTMENT_DATA,
  investmentData,
})

export const setInvestmentProfile = (investmentProfile: InvestmentProfile) => ({
  type: PLANS_ACTION_TYPES.CREATE_INVESTMENT_PROFILE_SUCCESS,
  investmentProfile,
})

export const fetchInvestmentProfileSuccess = (
  investmentProfile: PlanState['investmentProfile'],
) => ({ type: PLANS_ACTION_TYPES.FETCH_INVESTMENT_PROFILE_SUCCESS, investmentProfile })

/** For a new build-wealth plan and for a new goal plan. */
export const setBuildWealthPlanAction = (buildWealthPlan: UserPlan) => ({
  type: PLANS_ACTION_TYPES.CREATE_BUILD_WEALTH_PLAN_SUCCESS,
  buildWealthPlan,
})

export const fetchUserPlanAction = (plan: UserPlan) => ({
  type: PLANS_ACTION_TYPES.FETCH_USER_PLAN_SUCCESS,
  plan,
})

export const fetchUserPlansAction = (userPlans: MetaPage<UserPlan>) => ({
  type: PLANS_ACTION_TYPES.FETCH_USER_PLANS_SUCCESS,
  userPlans,
})

/** Null when the user has none. */
export const fetchBuildWealthPlanSuccessAction = (buildWealthPlan: UserPlan | null) => ({
  type: PLANS_ACTION_TYPES.FETCH_BUILD_WEALTH_PLAN_SUCCESS,
  buildWealthPlan,
})

export const editPlanSuccessAction = (plan: UserPlan) => ({
  type: PLANS_ACTION_TYPES.EDIT_PLAN_SUCCESS,
  plan,
})

export const getAssetClassesSuccessAction = (assetClasses: AssetClassInfo[]) => ({
  type: PLANS_ACTION_TYPES.GET_ASSET_CLASSES_SUCCESS,
  assetClasses,
})

export const fetchStockPortfolioAssets = (assets?: AssetPicture[]) => ({
  type: PLANS_ACTION_TYPES.GET_KOVA_STOCK_PORTFOLIO_ASSETS,
  assets,
})

export const fetchPropertiesPortfolioAssets = (assets?: AssetPicture[]) => ({
  type: PLANS_ACTION_TYPES.GET_KOVA_REAL_ESTATE_PORTFOLIO_ASSETS,
  assets,
})

export const setAssetClassPlanAction = (assetClassPlan: UserPlan) => ({
  type: PLANS_ACTION_TYPES.CREATE_ASSET_CLASS_PLAN_SUCCESS,
  assetClassPlan,
})

export const fetchGiftedPlanSuccessAction = (giftedPlan: GiftedPlan) => ({
  type: PLANS_ACTION_TYPES.FETCH_GIFTED_PLAN_SUCCESS,
  giftedPlan,
})

/** Only an accepted gift brings a plan. */
export const updateGiftedPlanSuccessAction = (status: 'accept' | 'decline', plan?: UserPlan) => ({
  type: PLANS_ACTION_TYPES.UPDATE_GIFTED_PLAN_SUCCESS,
  status,
  plan,
})

export const joinPlanSuccessAction = (plan: UserPlan) => ({
  type: PLANS_ACTION_TYPES.JOIN_CHALLENGE_SUCCESS,
  plan,
})

export const fetchPlanHistorySuccessAction = (planId: number, planHistory: UserPlan[]) => ({
  type: PLANS_ACTION_TYPES.FETCH_PLAN_HISTORY_SUCCESS,
  planId,
  planHistory,
})

export const fetchGoalPlansSuccess = (goalPlans: GoalPlanTemplate[]) => ({
  type: PLANS_ACTION_TYPES.FETCH_GOAL_PLANS_SUCCESS,
  goalPlans,
})

/** Without an `updateType` the amount leaves the plan. */
export const updatePlanAmountSuccessAction = (
  planId: number,
  amount: number | string,
  updateType?: BalanceUpdate,
) => ({ type: PLANS_ACTION_TYPES.UPDATE_PLAN_AMOUNT_SUCCESS, planId, amount, updateType })

/** Lists the plan of a joined challenge, unless it is listed already. */
export const watchPlanChallengeSuccess = (plan: UserPlan) => ({
  type: PLANS_ACTION_TYPES.WATCH_PLAN_CHALLENGE_UPDATE,
  plan,
})

export const setAssetClassSuggestion = (assetClasses: SuggestedMix[]) => ({
  type: PLANS_ACTION_TYPES.SET_ASSET_CLASS_SUGGESTION,
  assetClasses,
})

export const savePlanTempData = (tempPlanData: TempPlanData) => ({
  type: PLANS_ACTION_TYPES.SAVE_PLAN_TEMP_DATA,
  tempPlanData,
})

export const resetPlanTempData = () => ({ type: PLANS_ACTION_TYPES.RESET_PLAN_TEMP_DATA })
