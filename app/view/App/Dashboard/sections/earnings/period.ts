import dayjs from 'dayjs'

export const SLIDER_STEP = 0.25
/** In months, by the place of the slider. */
const MONTHS = [1, 3, 6, 9, 12]
export const MONTHS_RANGE = MONTHS.map((months) => (months === 1 ? '1 month' : `${months} months`))

export const getNumberOfMonths = (sliderValue: number) =>
  MONTHS[Math.round(sliderValue / SLIDER_STEP)] ?? 1

/** A day that the earlier month lacks falls into the next one, as the server reckons too. */
export function subtractMonths(months: number) {
  const date = new Date()
  date.setMonth(date.getMonth() - months)
  return date
}

/** "OCT-JAN 2024" for a period that ends now. */
export const getMonthString = (start: Date) =>
  `${dayjs(start).format('MMM')}-${dayjs().format('MMM YYYY')}`.toUpperCase()
