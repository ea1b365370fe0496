type PlanTagStyle = { tag: string; tagColor: string; tagBackground: string }

// By the kind of plan in lower case; not every kind is in every table.

export const planTag: Partial<Record<string, PlanTagStyle>> = {
  'stocks plan': {
    tag: 'Stocks',
    tagColor: '#866DC5',
    tagBackground: 'rgba(134, 109, 197, 0.1)',
  },
  'real estate plan': { tag: 'Real Estate', tagColor: '#0898A0', tagBackground: '#E6F5F6' },
  'fixed income plan': {
    tag: 'Fixed Income',
    tagColor: '#BC1058',
    tagBackground: 'rgba(188, 16, 88, 0.1)',
  },
  mixed: { tag: 'Mixed', tagColor: '#012224', tagBackground: 'rgba(1, 34, 36, 0.1)' },
  closed: { tag: 'Closed', tagColor: '#fff', tagBackground: 'rgba(131,143,145,1)' },
}

const stocks: number = require('@/assets/future/images/stocks.jpg')

/** For plans without a picture of their own. */
export const defaultPlanImages: Partial<Record<string, number>> = {
  'business plan': stocks,
  'wedding plan': require('@/assets/future/images/wedding.jpg'),
  'school plan': require('@/assets/future/images/school.jpg'),
  'stocks plan': stocks,
  'real estate plan': require('@/assets/future/images/real-estate.jpg'),
  'fixed income plan': require('@/assets/future/images/fixed-income.jpg'),
}

export const plansReturnsNotice: Partial<Record<string, string>> = {
  'real estate plan': 'Returns are updated monthly',
  'stocks plan': 'Returns are updated every weekday',
  'fixed income plan': 'Returns are updated daily',
}

/** Names for `getEmoji`, by risk profile in lower case. */
export const PROFILE_TYPES: Partial<Record<string, string>> = {
  conservative: 'evergreen_tree',
  flexible: 'star2',
  aggressive: 'fire',
}
