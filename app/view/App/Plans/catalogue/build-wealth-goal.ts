import type { GoalPlanTemplate } from '@/api/types/plans'

const PICTURE = require('@/assets/images/build-wealth-plan.png')
const BUILT_AT = new Date().toISOString()

/** Not in the server's catalogue. It leads into a wizard of its own. */
export const BUILD_WEALTH_GOAL: GoalPlanTemplate = {
  id: 999,
  planName: 'Build Wealth',
  planType: 'Business',
  planDescription:
    'Build Wealth is a long term investment plan to help you retire or reach financial freedom.',
  planImage: PICTURE,
  landingPageImage: PICTURE,
  hasAddMoneyScreen: true,
  isLive: true,
  info: {},
  createdAt: BUILT_AT,
  updatedAt: BUILT_AT,
}
