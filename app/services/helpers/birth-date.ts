import dayjs from 'dayjs'
import advancedFormat from 'dayjs/plugin/advancedFormat'
import utc from 'dayjs/plugin/utc'

dayjs.extend(advancedFormat)
dayjs.extend(utc)

/** Birth dates are days without a time zone: written in the phone's own they could read a day early. */
export function formatBirthDate(date?: string) {
  const day = dayjs.utc(date)
  return date && day.isValid() ? day.format('Do MMMM, YYYY') : ''
}

export const getYearAllowed = (age: number) => {
  const date = new Date()
  date.setUTCFullYear(date.getUTCFullYear() - age)
  return date
}
