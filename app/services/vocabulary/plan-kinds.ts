import { colors } from '@/components/theme/tokens'

type PlanTagStyle = { tag: string; tagColor: string; tagBackground: string }

// How plans are shown, by their kind in lower case; not every kind is in every table.

export const planTag: Partial<Record<string, PlanTagStyle>> = {
  'stocks plan': {
    tag: 'Stocks',
    tagColor: '#866DC5',
    tagBackground: 'rgba(134, 109, 197, 0.1)',
  },
  'real estate plan': {
    tag: 'Real Estate',
    tagColor: colors.teal001,
    tagBackground: colors.teal004,
  },
  'fixed income plan': {
    tag: 'Fixed Income',
    tagColor: '#BC1058',
    tagBackground: 'rgba(188, 16, 88, 0.1)',
  },
  mixed: { tag: 'Mixed', tagColor: colors['text-dark'], tagBackground: `${colors['text-dark']}1A` },
  closed: { tag: 'Closed', tagColor: '#fff', tagBackground: 'rgba(131,143,145,1)' },
}

/** Their tag is the mixed one. */
export const MIXED_KINDS = ['', 'business plan', 'school plan', 'build wealth plan', 'savings plan']

const stocks: number = require('@/assets/future/images/stocks.jpg')

/** For plans without a picture of their own. Where a title names several kinds, the first counts. */
export const defaultPlanImages: Partial<Record<string, number>> = {
  'real estate plan': require('@/assets/future/images/real-estate.jpg'),
  'wedding plan': require('@/assets/future/images/wedding.jpg'),
  'school plan': require('@/assets/future/images/school.jpg'),
  'fixed income plan': require('@/assets/future/images/fixed-income.jpg'),
  'business plan': stocks,
  'stocks plan': stocks,
}

export const plansReturnsNotice: Partial<Record<string, string>> = {
  'real estate plan': 'Returns are updated monthly',
  'stocks plan': 'Returns are updated every weekday',
  'fixed income plan': 'Returns are updated daily',
}

/** Since when the latest return has come in. */
export const GAINS_PERIODS: Partial<Record<string, string>> = {
  'real estate plan': 'last month',
  'stocks plan': 'today',
  'fixed income plan': 'today',
}

/** The returns of others change too seldom for a chart of a week. */
export const KINDS_WITH_WEEKS = ['stocks plan', 'fixed income plan']

/** Names for `getEmoji`, by risk profile in lower case. */
export const PROFILE_TYPES: Partial<Record<string, string>> = {
  conservative: 'evergreen_tree',
  flexible: 'star2',
  aggressive: 'fire',
}
