import dayjs from 'dayjs'
import utc from 'dayjs/plugin/utc'

export { formatBirthDate as formatDay } from '@/services/helpers/birth-date'

dayjs.extend(utc)

/**
 * A day as the server keeps it: the one picked on the phone, where a late hour would make it the next
 * in UTC, or one of the server's own, which an early hour would make the last in America.
 */
export function toDay(date?: Date | string) {
  const day = typeof date === 'string' ? dayjs.utc(date) : dayjs(date)
  return date && day.isValid() ? day.format('YYYY-MM-DD[T00:00:00.000Z]') : ''
}

/** Such a day on the phone's own calendar. Read as a moment, it would be the last one in America. */
export function toLocalDay(day?: string) {
  const date = dayjs.utc(day)
  return day && date.isValid() ? new Date(date.year(), date.month(), date.date()) : undefined
}
