import type { Amount } from '@/api/types/money'
import type { MetaPage } from '@/api/types/pages'
import type {
  AssetClassInfo,
  GiftedPlan,
  GoalPlanTemplate,
  InvestmentProfile,
  SuggestedMix,
  UserPlan,
} from '@/api/types/plans'
import type { RequestStatus } from '@/services/helpers/requests'
import { updateBalance } from '@/services/vocabulary'
import { addPage } from '@/store/pages'
import { progressOf, replace, sliceReducer } from '@/store/slice-reducer'

import type * as actions from './actions'
import { PLANS_ACTION_TYPES } from './types'

/** What the wizards know of a plan before it is made. */
export type TempPlanData = {
  /** In dollars, as typed. */
  recurringAmount?: string
  /** In percent. */
  annualReturns?: string
  isBuildWealth?: boolean
  isAssetClass?: boolean
  planName?: string
  planType?: string
  category?: string
  duration?: number
  goalAmount?: number
  assetId?: number
  assetType?: string
  id?: number
}

/** The profile, with what the app works out from it for the projection. */
type ProjectedProfile = InvestmentProfile & {
  /** In dollars, as all amounts below. */
  goalAmount: number
  /** In years. */
  goalTimeLine: number
  returns: number
  estimatedInvestment: string
}

export type AssetPicture = { id: number; imageUrl: string }

/**
 * One plan can stand in `plan`, in `buildWealthPlan` and in the list at once. Records are empty
 * until something is loaded.
 */
export type PlanState = {
  plan: Partial<UserPlan>
  investmentProfile: Partial<ProjectedProfile>
  requestStatus: RequestStatus
  assetClassesSuggestion: SuggestedMix[]
  buildWealthPlan: Partial<UserPlan>
  goalPlan: Partial<UserPlan>
  userPlans: { userPlans: UserPlan[]; meta: MetaPage<UserPlan>['meta'] }
  tempPlanData: TempPlanData
  projection: { projection: number[]; totalReturns: number; years: string[] }
  assetClassPlan: Partial<UserPlan>
  assetClasses: AssetClassInfo[]
  giftedPlan: Partial<GiftedPlan>
  goalPlans: GoalPlanTemplate[]
  portfolioAssets: { stocks?: AssetPicture[]; properties?: AssetPicture[] }
}

export const initialState: PlanState = {
  plan: {},
  investmentProfile: {},
  requestStatus: 'idle',
  assetClassesSuggestion: [],
  buildWealthPlan: {},
  goalPlan: {},
  userPlans: { userPlans: [], meta: { limit: 0, total: 0, offset: 0 } },
  tempPlanData: {},
  projection: { projection: [0], totalReturns: 0, years: ['2020'] },
  assetClassPlan: {},
  assetClasses: [],
  giftedPlan: {},
  goalPlans: [],
  portfolioAssets: { stocks: [], properties: [] },
}

type ActionOf<Name extends keyof typeof actions> = ReturnType<(typeof actions)[Name]>

const withList = ({ userPlans }: PlanState, plans: UserPlan[]) => ({
  userPlans: { ...userPlans, userPlans: plans },
})

const putFirst = (state: PlanState, plan: UserPlan) =>
  withList(state, [plan, ...state.userPlans.userPlans])

/** Changes a plan wherever it stands, each copy from its own values. */
function changeCopies(
  state: PlanState,
  planId: number,
  change: (plan: Partial<UserPlan>) => Partial<UserPlan>,
) {
  const changed = <Plan extends Partial<UserPlan>>(plan: Plan): Plan =>
    plan.id === planId ? { ...plan, ...change(plan) } : plan

  return {
    ...withList(state, state.userPlans.userPlans.map(changed)),
    plan: changed(state.plan),
    buildWealthPlan: changed(state.buildWealthPlan),
  }
}

export const planReducer = sliceReducer<PlanState>(
  initialState,
  {
    [PLANS_ACTION_TYPES.CREATE_INVESTMENT_PROFILE_SUCCESS]: replace('investmentProfile'),
    [PLANS_ACTION_TYPES.FETCH_INVESTMENT_PROFILE_SUCCESS]: replace('investmentProfile'),
    [PLANS_ACTION_TYPES.SET_INVESTMENT_DATA]: (
      { investmentProfile },
      { investmentData }: ActionOf<'setInvestmentData'>,
    ) => ({ investmentProfile: { ...investmentProfile, ...investmentData } }),

    [PLANS_ACTION_TYPES.FETCH_USER_PLAN_SUCCESS]: (
      { buildWealthPlan },
      { plan }: Partial<ActionOf<'fetchUserPlanAction'>>,
    ) =>
      // A load that is kept out of the store ends without its plan.
      plan ? { plan, ...(buildWealthPlan.id === plan.id && { buildWealthPlan: plan }) } : {},
    [PLANS_ACTION_TYPES.FETCH_USER_PLANS_SUCCESS]: (
      { userPlans: { userPlans: loaded } },
      { userPlans: page }: ActionOf<'fetchUserPlansAction'>,
    ) => ({
      userPlans: {
        userPlans: addPage(loaded, { items: page.data, meta: page.meta }),
        meta: page.meta,
      },
    }),
    [PLANS_ACTION_TYPES.FETCH_BUILD_WEALTH_PLAN_SUCCESS]: (
      _,
      { buildWealthPlan }: ActionOf<'fetchBuildWealthPlanSuccessAction'>,
    ) => ({ buildWealthPlan: buildWealthPlan ?? {} }),
    [PLANS_ACTION_TYPES.FETCH_PLAN_HISTORY_SUCCESS]: (
      state,
      { planId, planHistory }: ActionOf<'fetchPlanHistorySuccessAction'>,
    ) => changeCopies(state, planId, () => ({ history: planHistory })),

    [PLANS_ACTION_TYPES.CREATE_BUILD_WEALTH_PLAN_SUCCESS]: (
      state,
      { buildWealthPlan: plan }: ActionOf<'setBuildWealthPlanAction'>,
    ) => ({
      ...putFirst(state, plan),
      ...(plan.type === 'normal' && { goalPlan: plan }),
      ...(plan.type === 'build-wealth' && { buildWealthPlan: plan }),
    }),
    [PLANS_ACTION_TYPES.CREATE_ASSET_CLASS_PLAN_SUCCESS]: (
      state,
      { assetClassPlan }: ActionOf<'setAssetClassPlanAction'>,
    ) => ({ ...putFirst(state, assetClassPlan), assetClassPlan }),
    [PLANS_ACTION_TYPES.JOIN_CHALLENGE_SUCCESS]: (
      state,
      { plan }: ActionOf<'joinPlanSuccessAction'>,
    ) => ({ ...putFirst(state, plan), plan }),
    [PLANS_ACTION_TYPES.WATCH_PLAN_CHALLENGE_UPDATE]: (
      state,
      { plan }: ActionOf<'watchPlanChallengeSuccess'>,
    ) => (state.userPlans.userPlans.some(({ id }) => id === plan.id) ? {} : putFirst(state, plan)),

    [PLANS_ACTION_TYPES.EDIT_PLAN_SUCCESS]: (
      state,
      { plan }: ActionOf<'editPlanSuccessAction'>,
    ) => ({
      ...withList(
        state,
        state.userPlans.userPlans.map((listed) => (listed.id === plan.id ? plan : listed)),
      ),
      plan: { ...state.plan, ...plan },
    }),
    [PLANS_ACTION_TYPES.UPLOAD_PLAN_IMAGE_SUCCESS]: (
      state,
      { data: { planId, url } }: { data: { planId: number; url: string } },
    ) => changeCopies(state, planId, () => ({ pictureUrl: url })),
    [PLANS_ACTION_TYPES.DELETE_PLAN_SUCCESS]: (state, { planId }: { planId: number }) => ({
      ...withList(
        state,
        state.userPlans.userPlans.filter(({ id }) => id !== planId),
      ),
      ...(state.buildWealthPlan.id === planId && { buildWealthPlan: {} }),
    }),

    [PLANS_ACTION_TYPES.FUND_PLAN_WITH_WALLET_SUCCESS]: (
      state,
      { userPlanId, amount }: { userPlanId: number; amount: Amount },
    ) =>
      changeCopies(state, userPlanId, ({ currentBalance }) => ({
        currentBalance: updateBalance({
          updateType: 'credit-plan',
          balance: currentBalance ?? 0,
          amount,
        }).toFixed(2),
      })),
    [PLANS_ACTION_TYPES.UPDATE_PLAN_AMOUNT_SUCCESS]: (
      state,
      { planId, amount, updateType = 'debit-plan' }: ActionOf<'updatePlanAmountSuccessAction'>,
    ) =>
      changeCopies(state, planId, ({ currentBalance }) => ({
        currentBalance: updateBalance({ updateType, balance: currentBalance ?? 0, amount }),
      })),

    [PLANS_ACTION_TYPES.FETCH_GIFTED_PLAN_SUCCESS]: replace('giftedPlan'),
    [PLANS_ACTION_TYPES.UPDATE_GIFTED_PLAN_SUCCESS]: (
      state,
      { status, plan }: ActionOf<'updateGiftedPlanSuccessAction'>,
    ) =>
      status === 'accept'
        ? {
            giftedPlan: { ...state.giftedPlan, status: 'accepted' },
            ...(plan && putFirst(state, plan)),
          }
        : { giftedPlan: { ...state.giftedPlan, status: 'declined' } },

    [PLANS_ACTION_TYPES.GET_ASSET_CLASSES_SUCCESS]: replace('assetClasses'),
    [PLANS_ACTION_TYPES.FETCH_GOAL_PLANS_SUCCESS]: replace('goalPlans'),
    [PLANS_ACTION_TYPES.GET_PLAN_PROJECTION_SUCCESS]: replace('projection'),
    [PLANS_ACTION_TYPES.GET_KOVA_STOCK_PORTFOLIO_ASSETS]: (
      { portfolioAssets },
      { assets }: ActionOf<'fetchStockPortfolioAssets'>,
    ) => ({ portfolioAssets: { ...portfolioAssets, stocks: assets }, requestStatus: 'success' }),
    [PLANS_ACTION_TYPES.GET_KOVA_REAL_ESTATE_PORTFOLIO_ASSETS]: (
      { portfolioAssets },
      { assets }: ActionOf<'fetchPropertiesPortfolioAssets'>,
    ) => ({
      portfolioAssets: { ...portfolioAssets, properties: assets },
      requestStatus: 'success',
    }),

    [PLANS_ACTION_TYPES.SET_ASSET_CLASS_SUGGESTION]: (
      _,
      { assetClasses }: ActionOf<'setAssetClassSuggestion'>,
    ) => ({ assetClassesSuggestion: assetClasses }),
    [PLANS_ACTION_TYPES.SAVE_PLAN_TEMP_DATA]: (
      state,
      { tempPlanData }: ActionOf<'savePlanTempData'>,
    ) => ({ tempPlanData: { ...state.tempPlanData, ...tempPlanData } }),
    [PLANS_ACTION_TYPES.RESET_PLAN_TEMP_DATA]: () => ({ tempPlanData: {} }),
    [PLANS_ACTION_TYPES.RESET_PLAN_DATA]: () => ({ plan: {} }),
  },
  progressOf(PLANS_ACTION_TYPES, { except: ['UPDATE_PLAN_AMOUNT_SUCCESS'] }),
)
