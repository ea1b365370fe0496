import dayjs from 'dayjs'

/** The ids of plans, in the order in which they were chosen. */
export type PlanSelection = 'all' | number[]

export const hasPlans = (selection: PlanSelection) => selection.length > 0

/** The days are those of the device's calendar, on which they were picked. */
export function toStatementQuery(startDate: Date, endDate: Date, selection: PlanSelection) {
  const [start, end] = [startDate, endDate].map((date) => dayjs(date).format('YYYY-MM-DD'))
  const plans = selection === 'all' ? '' : `&planIds=${selection.join(',')}`
  return `startDate=${start}&endDate=${end}${plans}`
}
