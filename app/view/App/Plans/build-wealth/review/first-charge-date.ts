import dayjs from 'dayjs'

import type { BuildWealthReviewParams } from '@/navigation/params'

const DAYS = { daily: 1, weekly: 7, monthly: 28 }

/** When money is first moved into a new plan by itself. */
export const firstChargeDate = (frequency: BuildWealthReviewParams['recurringFrequency']) =>
  frequency === 'once'
    ? new Date().toISOString()
    : dayjs()
        .startOf('day')
        .add(DAYS[frequency ?? 'monthly'], 'day')
        .format()
