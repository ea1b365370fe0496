import type { UnknownAction } from '@reduxjs/toolkit'

import type { UserPlan } from '@/api/types/plans'

import {
  fetchBuildWealthPlanSuccessAction,
  fetchUserPlanAction,
  fetchUserPlansAction,
  setBuildWealthPlanAction,
  updateGiftedPlanSuccessAction,
  updatePlanAmountSuccessAction,
  watchPlanChallengeSuccess,
} from './actions'
import { initialState, planReducer } from './reducer'
import { PLANS_ACTION_TYPES } from './types'

const plan = (fields: Partial<UserPlan>) => fields as UserPlan
const after = (...actions: UnknownAction[]) => actions.reduce(planReducer, initialState)

const page = (offset: number, ...ids: number[]) =>
  fetchUserPlansAction({
    data: ids.map((id) => plan({ id, currentBalance: 100 })),
    meta: { offset, limit: 2, total: 4 },
  })

test.each([
  ['debited', updatePlanAmountSuccessAction(7, '20'), 80, 130],
  ['credited', updatePlanAmountSuccessAction(7, 20, 'credit-plan'), 120, 170],
  [
    'funded',
    { type: PLANS_ACTION_TYPES.FUND_PLAN_WITH_WALLET_SUCCESS, userPlanId: 7, amount: 50.5 },
    '150.50',
    '200.50',
  ],
])('a plan is %s wherever it stands, each copy from its own balance', (_, change, one, other) => {
  const before = after(
    page(0, 7, 8),
    fetchUserPlanAction(plan({ id: 7, currentBalance: 100 })),
    fetchBuildWealthPlanSuccessAction(plan({ id: 7, currentBalance: '150.00' })),
  )
  const { plan: shown, buildWealthPlan, userPlans } = planReducer(before, change)

  expect(shown.currentBalance).toBe(one)
  expect(buildWealthPlan.currentBalance).toBe(other)
  expect(userPlans.userPlans[0]?.currentBalance).toBe(one)
  expect(userPlans.userPlans[1]).toBe(before.userPlans.userPlans[1])
})

test.each([
  ['a later page', [page(2, 9)], [7, 8, 9]],
  ['the first page again', [page(2, 9), page(0, 7)], [7]],
  ['a new plan', [setBuildWealthPlanAction(plan({ id: 9, type: 'normal' }))], [9, 7, 8]],
  ['a plan that is listed already', [watchPlanChallengeSuccess(plan({ id: 8 }))], [7, 8]],
  ['an accepted gift', [updateGiftedPlanSuccessAction('accept', plan({ id: 9 }))], [9, 7, 8]],
  ['a declined gift', [updateGiftedPlanSuccessAction('decline')], [7, 8]],
  [
    'the end of the build-wealth plan, of which there was none',
    [
      fetchBuildWealthPlanSuccessAction(null),
      { type: PLANS_ACTION_TYPES.DELETE_PLAN_SUCCESS, planId: 7 },
    ],
    [8],
  ],
])('the list after %s', (_, actions, ids) => {
  const { userPlans } = after(page(0, 7, 8), ...actions)
  expect(userPlans.userPlans.map(({ id }) => id)).toEqual(ids)
})
